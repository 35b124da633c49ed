namespace VEM.Tests;

public sealed class PopupDialogTests : PopupTestBase
{
    public PopupDialogTests() => Host.Await(TextManager.Initialize());

    static PopupDialogModel Model(params TextType[] labels) =>
        new(PopupLayer.First, labels, "確認", "この商品を購入しますか?", PopupButtons.CrossNoYes, true);

    [Fact]
    public void Each_dialog_shows_its_texts_and_answers()
    {
        Check<PopupDialogPresenter>();
        Check<PopupDialogCheckPresenter>();
        Check<PopupHeadsUpPresenter>();
        Check<PopupSimpleDialogPresenter>();
    }

    void Check<T>()
        where T : PopupPresenterBase, new()
    {
        Opened dialog = Open<T>(Model(TextType.NO, TextType.YES));
        string[] texts = TextsOn(PopupLayer.First);
        Assert.Contains("確認", texts);
        Assert.Contains("この商品を購入しますか?", texts);
        PressText(TextManager.GetText(TextType.YES));
        Assert.Equal(2, dialog.Button);
        Assert.True(HasSounded("SE_2002"));
        Assert.Empty(On(PopupLayer.First).Children);
    }

    [Fact]
    public void Buttons_without_a_label_are_not_there()
    {
        Open<PopupDialogPresenter>(
            new PopupDialogModel(PopupLayer.First, ["了解"], "お知らせ", "準備ができました。", PopupButtons.CrossNoYes, true)
        );
        Assert.Equal(["お知らせ", "準備ができました。", "了解"], TextsOn(PopupLayer.First));
    }

    [Fact]
    public void The_window_grows_with_its_text()
    {
        Assert.True(Height(string.Join("\r\n", Enumerable.Repeat("・ゲームのデータは削除されません。", 9))) > Height("はい。") + 100);

        float Height(string body)
        {
            Open<PopupDialogPresenter>(new PopupDialogModel(PopupLayer.First, ["了解"], "お知らせ", body, PopupButtons.CrossNoYes, true));
            return On(PopupLayer.First).Children[^1].Child("window")!.Place.Size.Y;
        }
    }

    [Fact]
    public void The_panel_of_a_dialog_works_once_and_the_dialog_stays()
    {
        int touches = 0;
        var model = new PopupDialogBlockModel(
            PopupLayer.First,
            [TextType.CLOSE],
            "確認",
            "くわしく見ますか?",
            PopupButtons.CrossNoYes,
            true
        );
        model.SetBlockAction(() => touches++);
        Opened dialog = Open<PopupDialogBlockPresenter>(model);
        SceneObject panel = On(PopupLayer.First).GetAllInChildren<CustomEventView>()[1].Object;
        Vector2 middle = panel.Place.ToWorld(panel.Place.Rect.Center);
        Host.Loop.Input.Report(0, TouchPhase.Down, middle);
        Host.Loop.Input.Report(0, TouchPhase.Up, middle);
        Host.Tap(middle);
        Host.Run(0.5);
        Assert.Equal((1, false), (touches, panel.ActiveSelf));
        Assert.Empty(dialog.Answers);
    }
}
