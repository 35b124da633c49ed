/*
 * Submits the answers to a whole questionnaire group in one request, with one entry per question,
 * and returns the rewards.
 */
namespace VEM.Network.Domain;

public class SaveQuestionnaireAnswerRquest : IRequest<SaveQuestionnaireAnswerRepository>
{
    public int questionnaire_group_id;
    public SaveQuestionnaireAnswerListEntity[] answer_list = [];
}

public class SaveQuestionnaireAnswerListEntity
{
    public int questionnaire_id;
    /// <summary>
    /// Holds answer_id values; as a list it also fits questions of type 2, which allow several
    /// choices.
    /// </summary>
    public long[] answer_id_list = [];

    /// <summary>All non-ASCII characters are <c>\u</c> escapes.</summary>
    public string answer_text = "";
}

public class SaveQuestionnaireAnswerRepository : IResult
{
    public SaveQuestionnaireAnswerEntity result = new();
}

public class SaveQuestionnaireAnswerEntity
{
    /// <summary>Sent to the present box.</summary>
    public RewardItemEntity[] reward_list = [];
}
