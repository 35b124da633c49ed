/*
 * Plays the season pass screen through a PlayHost and compares what it shows with the server's
 * last answer and the player's items. Open leads to a pass and clears its popups; it must come
 * first, since Pass, Main and MainAt read what it has loaded. Several tests change the items, the
 * clock or the answer behind the open screen, to see how it copes with data that are out of date.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class SeasonPassTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    void Open(int id = 1, SeasonPassType layout = SeasonPassType.Type1)
    {
        play.GoTo(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(id, layout));
        play.ClosePopups();
    }

    /// <summary>
    /// Relies on the order of the children: the main reward must come after the items of the list.
    /// </summary>
    SceneObject Main() => play.Find<SeasonPassTopView>()!.Object.GetAllInChildren<SeasonPassListItemView>().Last().Object;

    /// <summary>Scrolls the list, and returns the text of the main reward beside it.</summary>
    string MainAt(float scroll)
    {
        play.Find<ListView>()!.GetScrollRect().HorizontalPosition = scroll;
        play.Settle();
        return Main().GetInChildren<VEMTextLabel>()!.Text;
    }

    void Tap(string name) => play.Tap(name);

    int Held(int item) => play.Held(item);

    static SeasonPassTopEntity Pass => ((SeasonPassTopRepository)RepositoryClient.Get(ApiName.SeasonPassTop)!).result;
    /// <summary>
    /// Counts the normal column alone, by the first reward of each row.
    /// </summary>
    static int ReceivedRows => Pass.reward_data_list.Count(row => row.normal_data.reward_list[0].is_received > 0);

    [Fact]
    public void One_column_is_received_then_all_and_back_leads_home()
    {
        Open(layout: (SeasonPassType)5);
        Assert.Contains("740/800", play.Texts);
        play.Tap("panel", near: "600PT");
        play.ClosePopups();
        // A row stands for 100 points, so 740 points reach seven rows. The seventh is left for the
        // button that receives all.
        Assert.Equal(6, ReceivedRows);
        Tap("一括受取");
        play.ClosePopups();
        Assert.Equal(7, ReceivedRows);
        Assert.False(play.Sees("panel"));
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void The_main_reward_follows_the_scroll_and_a_sister_leads_away_and_back_to_the_same_pass()
    {
        Open(2, SeasonPassType.Type2);
        Assert.Contains("180", play.Texts);
        // The label's text has markup behind the number. Including its "<" keeps 60 from matching
        // 600.
        Assert.StartsWith("60<", MainAt(scroll: 0));
        Assert.StartsWith("120<", MainAt(scroll: 1));
        // Taps find their target by name, so this icon gets one of its own.
        Main().GetAllInChildren<CommonIconView>().Last().Object.Name = "sister";
        Tap("sister");
        Assert.Equal(Presenter.SisterDetail, play.Screen);
        play.ClosePopups();
        play.Back();
        Assert.Equal(2, Pass.season_pass_id);
    }

    [Fact]
    public void Bought_points_cost_and_reach_what_the_preview_has_said()
    {
        Product points = ShopTable.All.Single(shop => shop.Id == 9010).Products.First(each => each.Gives[0].Id == PassTable.Featured.Point);
        int reached = Held(PassTable.Featured.Point) + 3 * points.Gives[0].Count;
        // The free and paid stones together are enough for three purchases, with a few left.
        play.SetHeld(Reward.Stones(30), Reward.PaidStones(3 * points.Price.Count - 20));
        Open();
        Tap("ポイント購入");
        Tap("最大");
        Assert.Contains($"{reached}", play.Texts);
        Tap("購入する");
        play.WaitFor("購入完了");
        play.ClosePopups();
        // The player had 30 free stones and 20 less than three prices in paid ones, which is 10
        // more than needed. Free stones go first, so the 10 left are paid ones.
        Assert.Equal((0, 10), (Held(ItemTable.Stone), Held(ItemTable.PaidStone)));
        int step = PassTable.Featured.Step;
        // The next multiple of the step above the points: 740 gives 800, and an exact 800 would
        // give 900.
        Assert.Contains($"{reached}/{(reached / step + 1) * step}", play.Texts);
    }

    [Fact]
    public void No_points_are_bought_for_a_season_that_has_begun_during_the_question()
    {
        Open();
        Tap("ポイント購入");
        Tap("最大");
        // Counted before the season changes, so that an equal sum afterwards shows that the
        // refusal cost nothing.
        int stones = Held(ItemTable.Stone) + Held(ItemTable.PaidStone);
        play.Time.Advance(TimeSpan.FromDays(31));
        Tap("購入する");
        play.WaitFor("新しいシーズンが始まったため、\nポイントの購入を取りやめました。");
        Assert.Equal(stones, Held(ItemTable.Stone) + Held(ItemTable.PaidStone));
        play.ClosePopups();
        Assert.Contains("0/100", play.Texts);
    }

    [Theory]
    [InlineData(740, 50, 9999, 24)]
    [InlineData(740, 50, 39, 0)]
    [InlineData(740, 0, 9999, 0)]
    [InlineData(1900, 50, 9999, 0)]
    public void No_more_is_offered_than_is_needed_and_can_be_paid(int points, int perUnit, int stones, int most)
    {
        Open();
        // Changes the client's copy of the answer, from which the models below are built without
        // asking the server again.
        SeasonPassPointDataEntity offer = Pass.season_point_data;
        (offer.product_detail_data.have_count, offer.product_detail_data.reward_count) = (points, perUnit);
        (offer.cost_mtrl_list[0].item_count, offer.cost_mtrl_list[1].item_count) = (stones, 0);
        Pass.reward_data_list[8].premium_data.reward_list = [];
        using var top = new SeasonPassTopModel();
        top.InjectTopData(Pass);
        var purchase = new PopupSeasonPassPointPurchaseModel(offer, top.Rows);
        purchase.SetPurchasePoint(StepCountBtn.MaxBtn);
        // One more step after the maximum must not exceed it.
        purchase.SetPurchasePoint(StepCountBtn.PlusBtn);
        // From 740 points, the last row at 1900 needs 1160 more, so 24 units of 50. They reach the
        // 12 rows from 800 on, with two columns each; the emptied premium cell at 900 leaves 23
        // rewards.
        Assert.Equal((most, most == 0 ? 0 : 23), (purchase.PurchasePoint, purchase.Preview.Length));
    }

    [Fact]
    public void A_pass_that_has_begun_anew_is_shown_so_after_the_refusal()
    {
        Open();
        // The server now has no points while the screen still shows the old ones, so the request
        // to receive is refused.
        play.SetHeld(Reward.Item(PassTable.Featured.Point, 0));
        Tap("一括受取");
        play.ClosePopups();
        Assert.Contains("0/100", play.Texts);
    }

    [Fact]
    public void The_unlock_animation_takes_a_tracks_locks_away()
    {
        Open();
        SeasonPassTopView view = play.Find<SeasonPassTopView>()!;
        // Not awaited, because the animation advances only while the host runs.
        view.UnlockAnim(SeasonPassContentType.Special).Forget();
        play.Host.Run(2);
        Assert.DoesNotContain(play.Find<ListView>()!.Object.GetAllInChildren<Image>(), image =>
            image.Object is { Name: "lockIcon", IsActive: true }
        );
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.SeasonPass).Take(taps: 400, proof: () =>
        {
            // Opening and closing the purchase proves that the screen still answers.
            play.Tap("ポイント購入");
            play.WaitFor("購入する");
            play.Back();
        });
}
