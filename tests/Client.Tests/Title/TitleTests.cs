using System.ComponentModel;
using System.Diagnostics;
using VEM.Server;
using VEM.Title;

namespace VEM.Tests;

public sealed class TitleTests : TitleTestBase
{
    [Fact]
    public void A_new_player_is_asked_once_and_gets_the_game()
    {
        BeginGame();
        play.Tap("同意する");
        play.WaitFor("画質の選択");
        play.Back();
        play.Tap("低画質");
        play.Tap("決定");
        play.WaitFor("データダウンロード確認");
        Assert.Contains(play.Texts, text => text.Contains("(3MB)"));
        TapAndLeave("はい");
        Assert.Equal((1, 0), (Save.GetValue(SaveManager.Key.Is_PreLoad), Save.GetValue(SaveManager.Key.Config_Quality)));
        Assert.Equal(0, Assets.DownloadSize(Assets.Locate("vem_g")));

        // Let the files look as if they had not been used for 149 days. The start must mark them as used again.
        string[] files = Directory.GetFiles(content.CacheFolder, "vem_g*.bundle", SearchOption.AllDirectories);
        Array.ForEach(files, file => File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-149)));
        HttpClient.Restart();
        play.WaitFor("タップしてスタート");
        TapAndLeave("TapStart");
        Assert.All(files, file => Assert.True(File.GetLastWriteTimeUtc(file) > DateTime.UtcNow.AddDays(-1)));
    }

    [Fact]
    public void Who_declines_stays_on_the_title_and_is_asked_again_but_only_for_what_was_declined()
    {
        BeginGame();
        play.Tap("同意しない");
        Assert.False(play.Server.World.Accounts.All.Single().Get<TutorialBook>().HasAgreed);
        AnswerQuestions();
        play.Tap("いいえ");
        BeginGame();
        Assert.True(play.Sees("データダウンロード確認"));
    }

    /// <summary>
    /// An interrupted download must not count as complete. The next one continues where it has stopped, and so does its progress bar.
    /// </summary>
    [Fact]
    public void A_broken_download_is_told_and_goes_on_later()
    {
        AnswerQuestions();
        content.IsRefusing = true;
        play.Tap("はい");
        play.WaitFor("ダウンロード中にエラーが発生しました。");
        Assert.Equal(0, Save.GetValue(SaveManager.Key.Is_PreLoad));
        content.IsRefusing = false;
        play.Tap("閉じる");
        BeginGame();
        play.WaitFor("データダウンロード確認");
        TapAndLeave("はい");
        Assert.Equal(0, Assets.DownloadSize(Assets.Locate("vem_g")));
    }

    /// <summary>
    /// Without a connection, the small character beside the progress bar can't be loaded either. The dialog about this must not hide the
    /// reason why the download has ended.
    /// </summary>
    [Fact]
    public void Without_a_connection_the_first_download_tells_why_it_ends()
    {
        content.Publish(
            ("preload", [("Assets/common", new byte[10])]),
            ("vem_g", [("Assets/AssetBundles/CharactersSD/sd_1001001/sd_1001001_SkeletonData.asset", new byte[3_000_000])])
        );
        Catalogue.Main = play.Host.Await(content.StartGame());
        AnswerQuestions();
        content.IsRefusing = true;
        play.Tap("はい");
        play.WaitFor("ダウンロード中にエラーが発生しました。");
        play.Host.Run(1);
        Assert.True(play.Sees("ダウンロード中にエラーが発生しました。"), play.Describe());
        play.Tap("閉じる");
        play.WaitFor("タップしてスタート");
    }

    [Fact]
    public void Without_a_catalogue_nothing_counts_as_downloaded()
    {
        content.GoOffline();
        Assets.Cache.Clear();
        Catalogue.Main = play.Host.Await(content.StartGame());
        BeginGame();
        play.Tap("同意する");
        play.Tap("決定");
        play.WaitFor("ダウンロード中にエラーが発生しました。");
        Assert.Equal(0, Save.GetValue(SaveManager.Key.Is_PreLoad));
    }

    [Fact]
    public void Changed_content_is_fetched_before_the_game_goes_on()
    {
        AnswerQuestions();
        TapAndLeave("はい");
        Publish("neu");
        HttpClient.Restart();
        BeginGame();
        play.WaitFor("データダウンロード確認");
        TapAndLeave("はい");
        Assert.True(Assets.Has("Assets/neu"));
        Assert.Equal(0, Save.GetValue(SaveManager.Key.IsUpdatingAsset));
    }

    sealed class Making : IContentMaking
    {
        public TaskCompletionSource<bool> End { get; } = new();
        public float Part => 0.5f;
        public Task<bool> Done => End.Task;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_way_into_the_game_waits_for_content_that_is_still_being_made(bool isMade)
    {
        var making = new Making();
        ClientContent.Making = making;
        BeginGame();
        play.Tap("同意する");
        play.Tap("決定");
        play.WaitFor("makingRoot");
        Publish("neu");
        making.End.SetResult(isMade);
        play.WaitFor(isMade ? "データダウンロード確認" : "エラー");
        Assert.Equal(isMade, Assets.Has("Assets/neu"));
    }

    /// <summary>
    /// A player who returns from the game sees the title without the notices. If the player returns to download missing content, the title
    /// screen doesn't wait for a tap.
    /// </summary>
    [Theory]
    [InlineData(Presenter.PreStart, false, true)]
    [InlineData(Presenter.Home, false, false)]
    [InlineData(Presenter.TutorialCheck, true, false)]
    public void Notices_are_for_the_first_arrival(Presenter from, bool isDirect, bool hasNotices)
    {
        play.WaitFor("タップしてスタート");
        Assert.Contains(SoundManager.Instance.Bgm, channel => channel.IsPlaying);
        Task<bool> change = SceneController.OnEnd(
            new SceneModel(new PresenterModel(Presenter.Title, new TitlePresenterElementModel(from, true, isDirect)), null, true)
        );
        play.Host.Await(change);
        Assert.True(play.Host.RunUntil(() => play.Sees(hasNotices ? "Attention" : "VersionText")));
        Assert.Equal(hasNotices, !play.Sees("タップしてスタート"));
        if (isDirect)
            play.WaitFor("画質の選択");
    }

    // The menu ------------------------------------------------------------------------------------------------------

    void OpenMenu()
    {
        play.WaitFor("タップしてスタート");
        play.Tap("メニュー");
        play.WaitFor("キャッシュクリア");
    }

    [Fact]
    public void The_menu_stays_below_what_it_opens()
    {
        OpenMenu();
        Assert.False(play.Sees("サポート") || play.Sees("アカウント削除"));
        play.Tap("お知らせ");
        play.Back();
        play.Tap("利用規約");
        play.Tap("プライバシーポリシー");
        Assert.NotNull(play.Find<PopupConsentWebview>());
        play.Back();
        play.Back();
        play.Tap("閉じる");
        BeginGame();
        Assert.True(play.Sees("利用規約への同意"));
    }

    /// <summary>If a file can't be deleted, the game must not report that the cache is empty.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Clearing_the_cache_forgets_the_download_and_ends_the_game(bool isLocked)
    {
        AnswerQuestions();
        TapAndLeave("はい");
        HttpClient.Restart();
        bool hasEnded = false;
        Application.Quit = () => hasEnded = true;
        string file = Directory.GetFiles(content.CacheFolder, "*.bundle", SearchOption.AllDirectories)[0];
        isLocked = isLocked && Lock(file, true);

        OpenMenu();
        play.Tap("キャッシュクリア");
        play.Tap("はい");
        play.WaitFor("閉じる");
        string result = play.Texts.Single(text => text.EndsWith("ゲームを終了します。"));
        Assert.Equal((isLocked, isLocked), (result.Contains("1個"), File.Exists(file)));
        play.Back();
        Assert.True(hasEnded);
        Assert.Equal(0, Save.GetValue(SaveManager.Key.Is_PreLoad));
        if (isLocked)
            Lock(file, false);
    }

    /// <summary>Locks a file so that not even an administrator can delete it, or unlocks it.</summary>
    /// <returns>False if this system can't lock files.</returns>
    static bool Lock(string file, bool isLocked)
    {
        try
        {
            using Process lockTool = Process.Start("chattr", [isLocked ? "+i" : "-i", file]);
            lockTool.WaitForExit();
            return lockTool.ExitCode == 0;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
