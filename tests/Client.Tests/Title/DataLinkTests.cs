using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of transferring and deleting accounts on the title screen.</summary>
public sealed class DataLinkTests : IDisposable
{
    const string Password = "Harbor2026";

    readonly PlayHost play = new(fromStart: true);

    public DataLinkTests()
    {
        play.WaitFor("タップしてスタート");
        // Wait until the title screen has faded in.
        play.Host.Run(1);
    }

    public void Dispose() => play.Dispose();

    Accounts Accounts => play.Server.World.Accounts;

    /// <summary>The account that is played on this device.</summary>
    Player Me => Accounts.PlayedBy(GameManager.Instance.KavSDKManager.PlatformUserId)!;

    Player OnAnotherDevice()
    {
        Player player = play.Server.AddAccount(8);
        player.Get<LinkPasswordBook>().Set(Password);
        player.Get<ProfileBook>().Name = "月夜の船長";
        player.Get<ProfileBook>().Rank = 125;
        return player;
    }

    void Type(string hint, string text)
    {
        play.Tap(hint);
        play.Host.Loop.Input.TextTarget!.Type(text);
    }

    [Fact]
    public void The_player_brings_an_account_to_this_device()
    {
        Player other = OnAnotherDevice();
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Warehouse, true);
        play.Tap("データ連携");
        play.Tap("いいえ");
        play.Tap("データ連携");
        play.Tap("はい");
        play.Tap("連携する");
        Assert.True(play.Sees("プレイヤーIDを入力してください。"), play.Describe());
        Type("数字で入力", other.OpenId);
        Type("半角英数字8～12文字", "Harbor2027");
        play.Tap("連携する");
        play.Tap("閉じる");

        play.Tap("●●●●●●●●●●");
        play.Host.Loop.Input.TextTarget!.Key(EditKey.End);
        play.Host.Loop.Input.TextTarget!.Key(EditKey.Backspace);
        play.Host.Loop.Input.TextTarget!.Type("6");
        play.Tap("連携する");
        Assert.True(play.Sees("月夜の船長") && play.Sees("125"), play.Describe());
        play.Tap("いいえ");
        play.Tap("連携する");
        play.Tap("はい");
        play.WaitFor("データ連携が完了しました。 \r\n再度ログインします。");
        play.Host.Tap(play.Find("閉じる")!);
        play.Host.RunUntil(() => play.Screen == Presenter.PreStart);
        play.WaitFor("タップしてスタート");
        Assert.Equal(other, Me);
        Assert.False(GameManager.Instance.GetSubTutorialFlgs(SubTutorialSceneType.Warehouse));
    }

    /// <summary>
    /// The button that deletes the account is hidden in every menu. It must work nevertheless, in case a later version shows it.
    /// </summary>
    [Fact]
    public void A_deleted_account_makes_room_for_a_new_one()
    {
        Player before = Me;
        play.Tap("メニュー");
        play.Host.Loop.Stage.Root.GetInChildren<PopupMenuView>()!.SetButtonEnable(PopupTitleMenuModelButtons.AccountDelete, true);
        play.Host.Step();
        play.Tap("アカウント削除");
        play.Tap("いいえ");
        Assert.Equal(before, Me);
        play.Tap("アカウント削除");
        play.Tap("削除する");
        play.Tap("削除する");
        play.WaitFor("アカウント削除完了しました。\r\n再度ログインします。");
        Assert.Empty(Accounts.All);
        play.Host.Tap(play.Find("閉じる")!);
        play.Host.RunUntil(() => play.Screen == Presenter.PreStart);
        play.WaitFor("タップしてスタート");
        Assert.NotEqual(before.Id, Me.Id);
        Assert.NotEqual("", PreferenceStore.Main!.GetText("ZOR_NATIVE_USER_ID_DATA"));
    }
}
