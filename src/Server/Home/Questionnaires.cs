/*
 * Shows questionnaires from a table that is read once, and takes a player's answers to each one a
 * single time. Show numbers questions and choices from 1 by their position, and Save matches
 * answers by the same numbers, so reordering the table changes what stored answers mean. Save
 * checks all answers before it stores them, and stores them before it sends rewards, so a refused
 * request gives nothing.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Shows questionnaires and rewards the answers. The questions are in <c>content/World/Questionnaires.json</c>.</summary>
sealed class Questionnaires : IEndpoints
{
    /// <summary>
    /// The numbers are sent to the client as questionnaire_answer_type, so changing them changes
    /// what it receives.
    /// </summary>
    enum Kind
    {
        One = 1,
        Several = 2,
        Text = 3,
    }

    /// <param name="Limit">The greatest length of a written answer.</param>
    sealed record Question(string Text, string[]? Choices = null, bool Several = false, bool Required = false, int Limit = 0)
    {
        /// <summary>
        /// A question without choices is a written one, even if Several is set.
        /// </summary>
        public Kind Kind =>
            Choices is null ? Kind.Text
            : Several ? Kind.Several
            : Kind.One;
    }

    sealed record Questionnaire(
        int Id,
        [Asset("Sprites/Banner/LL/{0}.png")] string Banner,
        string Intro,
        string Thanks,
        Reward[] Rewards,
        Question[] Questions
    );

    static readonly Dictionary<int, Questionnaire> questionnaires = Tables
        .Read<Questionnaire[]>("World/Questionnaires")
        .ToDictionary(questionnaire => questionnaire.Id);

    public void Add(EndpointTable table)
    {
        table.On<QuestionnaireDataRquest, QuestionnaireDataEntity>(ApiName.QuestionnaireData, Show);
        table.On<SaveQuestionnaireAnswerRquest, SaveQuestionnaireAnswerEntity>(ApiName.SaveQuestionnaireData, Save);
    }

    static Questionnaire Find(int id) => questionnaires.GetValueOrDefault(id) ?? throw Refusal.Notice("このアンケートは終了しました。");

    static QuestionnaireDataEntity Show(Call call, QuestionnaireDataRquest request)
    {
        Questionnaire asked = Find(request.questionnaire_group_id);
        return new()
        {
            is_answered = call.Player.Get<QuestionnaireBook>().Answers.ContainsKey(asked.Id) ? 1 : 0,
            answered_text = asked.Thanks,
            banner_id = asked.Banner,
            questionnaire_intro_text = asked.Intro,
            questionnaire_list = [.. asked.Questions.Select((question, i) => Show(question, i + 1))],
        };
    }

    /// <summary>The ids of questions and choices are their numbers.</summary>
    static QuestionnaireListEntity Show(Question question, int number) =>
        new()
        {
            questionnaire_id = number,
            questionnaire_no = number,
            question_text = question.Text,
            questionnaire_answer_type = (int)question.Kind,
            limit_word_count = question.Limit,
            required_answer_flg = question.Required ? 1 : 0,
            answer_list =
            [
                .. (question.Choices ?? []).Select(
                    (text, i) => new QuestionnaireAnswerDataEntity { answer_id = i + 1, answer_content = text }
                ),
            ],
        };

    static SaveQuestionnaireAnswerEntity Save(Call call, SaveQuestionnaireAnswerRquest request)
    {
        Questionnaire asked = Find(request.questionnaire_group_id);
        // A lookup gives an empty sequence for a missing number, so a skipped question reaches
        // Read as null. If a question is answered twice, the first entry counts, and entries for
        // unknown numbers are ignored.
        ILookup<int, SaveQuestionnaireAnswerListEntity> given = request.answer_list.ToLookup(answer => answer.questionnaire_id);
        QuestionnaireBook.Answer[] answers = [.. asked.Questions.Select((question, i) => Read(question, given[i + 1].FirstOrDefault()))];
        // TryAdd leaves earlier answers as they are and returns false, so a second request ends
        // here, before the rewards.
        if (!call.Player.Get<QuestionnaireBook>().Answers.TryAdd(asked.Id, answers))
            throw Refusal.Notice(asked.Thanks);
        foreach (Reward reward in asked.Rewards)
            call.SendPresent(reward, "アンケートのお礼");
        call.Did(DeedKind.QuestionnaireAnswered, asked.Id);
        return new() { reward_list = [.. asked.Rewards.Select(reward => call.Describe(reward).AsRewardItem())] };
    }

    static QuestionnaireBook.Answer Read(Question question, SaveQuestionnaireAnswerListEntity? given)
    {
        // Clamping keeps an id that is too large for an int from wrapping round to a valid choice.
        // It becomes int.MaxValue, and a negative one becomes 0; both then fail the range check.
        int[] choices = [.. (given?.answer_id_list ?? []).Distinct().Select(id => (int)Math.Clamp(id, 0, int.MaxValue))];
        string text = PlayerText.Unescape(given?.answer_text ?? "") ?? throw Unreadable();
        // A written answer must have no choices, and a choice question no text. With 3 choices, 1
        // to 3 pass while 0 and 4 fail.
        bool fits = question.Kind switch
        {
            Kind.Text => choices.Length == 0 && text.Length <= question.Limit,
            _ => text.Length == 0
                && choices.All(choice => choice >= 1 && choice <= question.Choices!.Length)
                && (question.Several || choices.Length <= 1),
        };
        // An empty answer fits either kind, so a required question needs this separate test.
        bool isMissing = question.Required && choices.Length == 0 && text.Length == 0;
        return fits && !isMissing ? new QuestionnaireBook.Answer(choices, text) : throw Unreadable();
    }

    static Refusal Unreadable() => Refusal.Notice("回答を受け取れませんでした。");
}
