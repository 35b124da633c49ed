/*
 * Checks how required answers are tracked, first on the popup's model alone and then through the
 * whole client. Question and Model build the data for the model tests, which need no host and
 * change answers through UpdateContent. The last test starts a PlayHost, waits for the banner in
 * TapBanner, and scrolls between the questions and the send button. It ends at the stored answer
 * and at a second visit, which must be turned away.
 */
namespace VEM.Tests;

public sealed class QuestionnaireTests
{
    /// <summary>
    /// The number is the one that the player reads, while events address a question by its id:
    /// question 2 has the id 102. Each question offers the answers 11, 12 and 13.
    /// </summary>
    static QuestionnaireListEntity Question(int number, int type, bool isRequired = true) =>
        new()
        {
            questionnaire_id = 100 + number,
            questionnaire_no = number,
            questionnaire_answer_type = type,
            required_answer_flg = isRequired ? 1 : 0,
            answer_list = [.. Enumerable.Range(11, 3).Select(id => new QuestionnaireAnswerDataEntity { answer_id = id })],
        };

    static PopupQuestionnaireModel Model(params QuestionnaireListEntity[] questions)
    {
        var model = new PopupQuestionnaireModel(PopupLayer.First, PopupButtons.Cross, false);
        model.InjectData(new QuestionnaireDataEntity { questionnaire_list = questions });
        return model;
    }

    /// <summary>
    /// Up to four missing questions are named one by one, and five get a general text. The optional
    /// question 9 is unanswered in each case, and must neither be named nor counted.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3 }, "「Q3」が未入力です。")]
    [InlineData(new[] { 1, 2, 5, 7 }, "「Q1」「Q2」「Q5」「Q7」が未入力です。")]
    [InlineData(new[] { 1, 2, 3, 4, 5 }, "複数の入力項目が未入力です。")]
    public void Missing_answers_are_named(int[] missing, string text)
    {
        PopupQuestionnaireModel model = Model([.. missing.Select(number => Question(number, 1)), Question(9, 3, isRequired: false)]);
        Assert.False(model.IsRequiredAnswered());
        Assert.Equal(text, model.GetRequiredText());
    }

    [Fact]
    public void An_answer_that_is_taken_back_is_missing_again()
    {
        // The fourth question has a type that yields no row. It is required too, yet must not keep
        // the questionnaire from being complete.
        PopupQuestionnaireModel model = Model(Question(1, 1), Question(2, 2), Question(3, 3), Question(4, 99));
        IPopupQuestionnaireListItemModel[] rows = [.. model.GetSendData()];
        Assert.Equal(3, rows.Length);

        // Select is a position that starts at zero, and the later event replaces the earlier one:
        // 1 would stand for answer 12, and 0 for answer 11.
        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.RadioBtn, 101) { Select = 1 });
        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.RadioBtn, 101) { Select = 0 });
        // Each entry of CheckList belongs to the answer at the same position, so [1, 0, 1] gives
        // 11 and 13.
        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.Toggle, 102) { CheckList = [1, 0, 1] });
        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.Text, 103) { Comment = "はい" });
        // The rows were fetched before the updates, so they must be the objects that the model
        // itself changes.
        Assert.Equal([11], rows[0].IdList);
        Assert.Equal([11, 13], rows[1].IdList);
        Assert.True(model.IsRequiredAnswered());

        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.Toggle, 102) { CheckList = [0, 0, 0] });
        model.UpdateContent(new CustomEventQuestionnaireData(QuestionnaireContentType.Text, 103));
        Assert.Equal("「Q2」「Q3」が未入力です。", model.GetRequiredText());
    }

    [Fact]
    public void A_player_answers_and_is_thanked_once()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        TapBanner(play);
        play.Tap("答える");
        play.Tap("貝がらの浜");
        // Leaving needs a confirmation. The answers stay if the player cancels.
        play.Back();
        play.Tap("キャンセル");
        ScrollDown(play);
        play.Tap("送信する");
        play.WaitFor("「Q2」が未入力です。");
        ScrollUp(play);
        play.Tap("おしゃべりする");
        ScrollDown(play);
        play.Tap("input");
        // The emoji and the backslash must be gone from the stored text, which is checked below.
        play.Host.Loop.Input.TextTarget!.Type(@"夕日が😀き\れい");
        play.Back();
        // This tap ends the text input, and still reaches the button.
        play.Tap("キャンセル");
        play.Tap("送信する");
        play.WaitFor("アンケート結果送信完了");
        play.Tap("閉じる");
        Assert.Equal(0, PopupController.GetPopupLength());
        Assert.Equal("夕日がきれい", play.Player.Get<VEM.Server.QuestionnaireBook>().Answers[1][3].Text);

        TapBanner(play);
        Assert.Contains(play.Texts, text => text.StartsWith("このアンケートには回答済みです。"));
    }

    /// <summary>Waits until the carousel shows the questionnaire's banner, and taps it.</summary>
    static void TapBanner(PlayHost play)
    {
        BannerEntity[] banners = ((HomeDataRepository)RepositoryClient.Get(ApiName.HomeData)!).result.banner_list;
        int place = Array.FindIndex(banners, banner => banner.move_type == (int)MoveType.Questionnaire);
        SceneObject carousel = play.Find<InfinityScroll>()!.Object;
        // The pages are matched to the banners by position, so both must be in the same order.
        RotationBannerView page = carousel.GetAllInChildren<RotationBannerView>().ElementAt(place);
        Assert.True(play.Host.RunUntil(() => Math.Abs(MiddleOf(page.Object) - MiddleOf(carousel)) < 1, 60));
        // The tap aims at the carousel and not at a page, so it hits whichever banner is in the
        // middle. That is why the wait above has to come first.
        play.Tap("bannerList");
    }

    static float MiddleOf(SceneObject scene) => scene.Place.ToWorld(scene.Place.Rect.Center).X;

    static void ScrollDown(PlayHost play) => Scroll(play, 300);

    static void ScrollUp(PlayHost play) => Scroll(play, -300);

    /// <summary>
    /// A positive way drags from a lower to a higher point, -150 to 150 for 300, which brings up
    /// what lies further down.
    /// </summary>
    static void Scroll(PlayHost play, float way)
    {
        for (int i = 0; i < 3; i++)
        {
            play.Host.Drag(new Vector2(-440, -way / 2), new Vector2(-440, way / 2));
            play.Host.Run(1);
        }
    }
}
