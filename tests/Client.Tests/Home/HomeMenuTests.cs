namespace VEM.Tests;

/// <summary>Tests of the menu of the home screen.</summary>
public sealed class HomeMenuTests
{
    static void OpenMenu(PlayHost play)
    {
        // Several buttons have this name. The one that opens the menu is in front, so it is tapped.
        play.Tap("homeBtns");
        play.WaitFor("メニュー");
    }

    /// <summary>Checks that the screen accepts input, by opening and closing its menu.</summary>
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

        // On the home screen, the back key asks whether to return to the title.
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
