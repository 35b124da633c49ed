namespace VEM.Tests;

/// <summary>Plays the home screen's popups as a player does.</summary>
public class HomeMenuTests
{
    static void OpenMenu(PlayHost play)
    {
        // Of the buttons of that name the menu's lies before all others.
        play.Tap("homeBtns");
        play.WaitFor("メニュー");
    }

    /// <summary>Whether the screen answers: it opens its menu, and closes it again.</summary>
    static void AssertAnswers(PlayHost play)
    {
        Assert.Equal(0, PopupController.GetPopupLength());
        OpenMenu(play);
        play.Back();
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    [Fact]
    public void Every_entry_of_the_menu_leads_somewhere_and_back()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        OpenMenu(play);
        Assert.False(play.Sees("アカウント削除"));
        foreach (string entry in new[] { "データ連携", "ヘルプ", "設定", "サポート", "シリアルコード", "利用規約" })
        {
            play.Tap(entry);
            Assert.True(PopupController.GetPopupLength() > 1 || entry == "サポート", entry);
            play.Back();
            Assert.Equal(1, PopupController.GetPopupLength());
        }
        play.Tap("閉じる");
        AssertAnswers(play);

        // The back key offers the way to the title.
        play.Back();
        play.Tap("いいえ");
        AssertAnswers(play);
        play.Back();
        play.Tap("はい");
        Assert.Equal(Presenter.Title, play.Screen);
    }

    [Fact]
    public void Another_quality_builds_the_screen_anew()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        HomeView before = play.Find<HomeView>()!;
        OpenMenu(play);
        play.Tap("設定");
        play.Tap("決定");
        Assert.Same(before, play.Find<HomeView>());

        play.Tap("設定");
        play.Tap("グラフィック");
        play.Tap("低画質");
        play.Tap("決定");
        Assert.Equal("/LowQuality", GameManager.Instance.QualityFolderName);
        Assert.True(before.IsDestroyed);
        AssertAnswers(play);
    }
}
