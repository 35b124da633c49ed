using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests of the account popups of the home menu, and the notices that greet the player.</summary>
public sealed class AccountPopupTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    List<int> Open<T>(IPopupModel model)
        where T : PopupPresenterBase, new()
    {
        List<int> answers = [];
        play.Host.Await(PopupController.Show<T>(model)).Subscribe(answer => answers.Add(answer.BtnId));
        play.Settle();
        return answers;
    }

    void Type(string hint, string text)
    {
        play.Tap(hint);
        play.Host.Loop.Input.TextTarget!.Type(text);
    }

    [Theory]
    [InlineData("Harbor7", "Harbor7", "半角英数字8～12文字で入力してください。")]
    [InlineData("Harbor2026Sea", "Harbor2026Sea", "半角英数字8～12文字で入力してください。")]
    [InlineData("Harbor2026", "harbor2026", "入力したパスワードが一致しません。")]
    [InlineData("Ｈａｒｂｏｒ　2026", "Harbor2026", "Harbor2026")]
    public void A_link_password_is_typed_twice_and_then_shown(string first, string second, string shown)
    {
        var answers = Open<PopupDataLinkPassSettingPresenter>(
            new PopupDataLinkPassSettingModel(PopupLayer.First, PopupButtons.CrossAndClose, true)
        );
        Type("半角英数字8～12文字", first);
        Type("確認のため", second);
        play.Tap("設定する");
        Assert.True(play.Sees(shown), play.Describe());
        bool isSet = shown == second;
        Assert.Equal(isSet, play.Sees(play.Player.OpenId));
        Assert.Equal(isSet, play.Player.Get<LinkPasswordBook>().Opens("Harbor2026", DateTimeOffset.Now));
        Assert.Empty(answers);
    }

    [Fact]
    public void A_serial_code_is_redeemed_when_it_is_complete_and_known()
    {
        var answers = Open<PopupSerialcodePresenter>(new PopupSerialcodeModel(PopupLayer.First, PopupButtons.CrossAndClose, true));
        int stones = play.Arrange(call => call.Stones());
        Type("半角英数字14文字", "WELCOMEABOARD");
        play.Tap("受け取る");
        Assert.False(play.Sees("確認"));

        TextField field = play.Find<TextField>()!;
        field.Text = "WELCOMEABOARD2";
        play.Tap("受け取る");
        play.Tap("閉じる", near: "確認");
        Assert.Empty(answers);

        field.Text = "WELCOMEABOARD1";
        play.Tap("受け取る");
        int gift = play.Arrange(call => call.Stones()) - stones;
        Assert.True(gift > 0);
        Assert.Contains(play.Texts, text => text.Contains($"{ItemTable.Get(ItemTable.Stone).Name} × {gift}\r\n"));
        play.Tap("閉じる", near: "確認");
        Assert.Equal([(int)PopupSerialcodeButtons.Close], answers);
    }

    [Fact]
    public void The_entrances_of_a_codes_many_characters_can_be_skipped_together()
    {
        Open<PopupSerialcodePresenter>(new PopupSerialcodeModel(PopupLayer.First, PopupButtons.CrossAndClose, true));
        play.Find<TextField>()!.Text = "ALLTHESTARS777";
        play.Tap("受け取る");
        play.WaitFor("skipRest");
        play.Tap("skipRest");
        play.WaitFor("確認");
        Assert.Null(play.Find<GachaCharaGetAnimView>());
    }

    [Fact]
    public void Notices_turn_page_by_page_and_tell_whether_to_come_again()
    {
        List<bool> checks = [];
        var model = new PopupStartupNotificationModel(PopupLayer.First, [new(0, Se.Select)], true) { CheckBoxAction = checks.Add };
        model.SetImageNames(["notice_0001", "notice_0002"]);
        model.SetSchedules(["12月いっぱい", ""]);
        var answers = Open<PopupStartupNotificationPresenter>(model);
        Assert.True(play.Sees("12月いっぱい"));
        play.Tap("LeftArrow");
        Assert.Equal(0, model.SelectIndex);
        play.Tap("RightArrow");
        Assert.Equal((1, false), (model.SelectIndex, play.Sees("12月いっぱい")));
        play.Tap("次回から表示しない");
        play.Tap("次回から表示しない");
        Assert.Equal([false, true], checks);
        play.Tap("閉じる");
        Assert.Equal([0], answers);
    }
}
