using VEM.Server;

namespace VEM.Tests;

public sealed class TrophyTests : IDisposable
{
    const string Keeper = "567833820";
    const int Starfall = 300001,
        Tower = 700001,
        Cup = 900001;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    static string NameOf(int quest) => TrophyTable.Events.Single(each => each.Quest == quest).Name;

    void Open(string owner, Presenter? from = null)
    {
        play.GoTo(Presenter.Trophy, new TrophyPresenterElementsModel(owner), from);
        play.ClosePopups();
    }

    void Tap(string name, string? near = null) => play.Tap(name, near);

    [Fact]
    public void A_residents_shelf_has_categories_and_a_panel_for_each_kind_of_event()
    {
        Open(Keeper);
        Assert.Contains("灯台もりのカイ", play.Texts);
        Tap("customEventView", near: NameOf(Starfall));
        Assert.Contains("最大ダメージ", play.Texts);
        Assert.DoesNotContain("ROUND01", play.Texts);
        play.Back();
        Tap("腕だめし");
        Assert.DoesNotContain(NameOf(Starfall), play.Texts);
        Tap("customEventView", near: NameOf(Tower));
        Assert.Contains("到達した階", play.Texts);
        play.Back();
        Tap("customEventView", near: NameOf(Cup));
        Assert.DoesNotContain("編成の記録はありません", play.Texts);
        Tap("ROUND04");
        Assert.DoesNotContain("編成の記録はありません", play.Texts);
    }

    [Fact]
    public void The_home_menu_leads_to_the_players_own_shelf()
    {
        play.GoTo(Presenter.Home);
        Tap("homeBtns");
        Tap("トロフィー");
        Assert.Contains("旅の団長", play.Texts);
        Assert.Contains(NameOf(Cup), play.Texts);
    }

    [Fact]
    public void Back_gives_the_friend_list_what_it_has_sent_along()
    {
        play.StandInFor(Presenter.Friend);
        Open(Keeper, from: Presenter.Friend);
        play.Back();
        Assert.Equal(Presenter.Friend, play.Screen);
        Assert.Equal(new TrophyPresenterElementsModel(Keeper), SceneController.CurrentPresenter!.PresenterElementsModel);
    }

    [Theory]
    [InlineData(0, new[] { 0, 0, 0, 0 })]
    [InlineData(4, new[] { 0, 4, 0, 0 })]
    [InlineData(9, new[] { 0, 4, 4, 1, 0 })]
    public void Events_fill_boards_of_four_and_one_without_trophies_is_left_out(int events, int[] boards)
    {
        using var model = new TrophyTopModel();
        TrophyEventListEntity[] list = [new(), .. Enumerable.Repeat(new TrophyEventListEntity { trophy_list = [new()] }, events)];
        model.InjectTopData(new TrophyTopEntity { category_list = [new() { event_list = list }] });
        model.UpdateSubListModel(0);
        Assert.Equal(boards, model.Rows.Select(row => row.Events.Length));
        Assert.Equal(events == 0, model.TabModel.GetTabsValue()[1].IsLocked);
    }

    [Fact]
    public void An_events_list_marks_what_is_held_and_opens_a_trophys_item_detail()
    {
        Open("0");
        TrophyListEntity Row(int id, int held) =>
            new()
            {
                item_id = id,
                name = $"杯{id}",
                detail = $"説明{id}",
                illust_id = TrophyTable.LookOf(id).Illust,
                rarity = 3,
                is_possession = held,
            };
        PopupController.Show<PopupTrophyListPresenter>(new PopupTrophyListModel([Row(101, held: 1), Row(102, held: 2)])).Forget();
        play.WaitFor("杯102");
        play.Settle();
        Assert.Equal(
            [true, false],
            play.Find<PopupTrophyListView>()!
                .Object.GetAllInChildren<Image>()
                .Where(image => image.Object.Name == "completeRoot")
                .Take(2)
                .Select(image => image.Object.IsActive)
        );
        foreach (int id in new[] { 102, 101 })
        {
            Tap("itemIcon", near: $"杯{id}");
            Assert.Contains($"説明{id}", play.Texts);
            play.Back();
        }
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Trophy).Take(taps: 400, proof: () =>
        {
            // This group of trophies is too short to be scrolled, so its trophies are always visible.
            play.Tap("共闘");
            play.Tap("customEventView");
            play.WaitFor("トロフィー詳細");
            play.Back();
        });
}
