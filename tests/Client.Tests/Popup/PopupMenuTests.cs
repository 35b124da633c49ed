namespace VEM.Tests;

public sealed class PopupMenuTests : PopupTestBase
{
    [Fact]
    public void The_title_menu_answers_with_its_buttons_and_closes_the_gap_of_a_hidden_one()
    {
        var menu = Templates.Get("Prefab/Popup/Title/PopupTitleMenu")!.Instantiate<PopupMenuView>(On(PopupLayer.First));
        menu.Initialize(new PopupData(0, 0), [.. Enumerable.Range(0, 7)]);
        menu.SetButtonEnable(PopupTitleMenuModelButtons.AccountDelete, false);
        Host.Await(menu.Show());
        Read();
        var answers = new List<int>();
        menu.OnClick.Subscribe(answer => answers.Add(answer.BtnId));
        foreach (string text in new[] { "お知らせ", "キャッシュクリア", "サポート", "利用規約", "閉じる" })
            PressText(text);
        Assert.Equal([2, 3, 4, 6, 1], answers);
        Assert.DoesNotContain("アカウント削除", TextsOn(PopupLayer.First));
    }

    [Fact]
    public void A_badge_shows_on_its_own_button()
    {
        var menu = Templates.Get("Assets/Prefabs/Popup/Home/PopupHomeMenu.prefab")!.Instantiate<PopupMenuView>(On(PopupLayer.First));
        menu.SetBadgeActive(PopupHomeMenuModelButtons.Item, true);
        menu.SetBadgeActive(PopupHomeMenuModelButtons.CloseBtn, true);
        ButtonWrapper marked = Assert.Single(menu.btns, button => button.Object.Child("badge") is { ActiveSelf: true });
        Assert.Contains("アイテム", marked.Object.GetAllInChildren<Label>().Select(label => label.Text));
    }
}
