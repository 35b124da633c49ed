using System.Text.Json.Nodes;
using VEM.Server;

namespace VEM.Tests;

public sealed class GachaTopTests : IDisposable
{
    const int Standard = 1;
    const int Tickets = 3;
    const int Select = 4;
    const int Paid = 5;

    /// <summary>A ticket that pays for ten draws.</summary>
    const int Ticket = 17002;

    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    void Open(int gacha)
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Gacha, true);
        play.GoTo(Presenter.Gacha, new GachaPresenterElementModel(gacha));
    }

    void Refuse(ApiName api) => play.Refuse(api, "いまはできません");

    void LeaveShop()
    {
        play.ClosePopups();
        play.Back();
    }

    void AssertAnswers()
    {
        play.Tap("履歴");
        play.WaitFor("ガチャ履歴");
        play.Back();
    }

    [Theory]
    [InlineData(1, 300, 0, 0, 0, false)]
    [InlineData(1, 100, 500, 0, 300, false)]
    [InlineData(1, 100, 200, 0, 0, false)]
    [InlineData(1, 100, 199, -1, 0, true)]
    [InlineData(99, 900, 290, null, -10, true)]
    public void Free_stones_go_first_and_never_for_a_paid_draw(int costType, int free, int paid, int? nextFree, int nextPaid, bool isLack)
    {
        var purse = new GachaPurse([
            new GahcaCostItemListEntity
            {
                item_type = 99,
                item_id = 99,
                item_count = paid,
            },
            new GahcaCostItemListEntity
            {
                item_type = 1,
                item_id = 1,
                item_count = free,
            },
        ]);
        var gacha = new GachaModel(
            new()
            {
                trade_list =
                [
                    new()
                    {
                        cost_type = costType,
                        cost_id = costType,
                        cost_count = 300,
                    },
                ],
            },
            purse,
            null
        );
        var check = new PopupGachaCheckModel(gacha, gacha.GachaDetailList[0], isGuided: false);
        Assert.Equal((nextFree, nextPaid, isLack), (check.Free?.Next, check.Item.Next, check.IsLack));
    }

    [Fact]
    public void Arrows_and_swipes_go_round_and_a_gacha_that_was_seen_is_no_longer_new()
    {
        play.SetHeld(Reward.Item(Ticket, 7));
        Open(Standard);
        play.Tap("LeftArrow");
        play.WaitFor("所持 7枚");
        play.Host.Drag(new(60, 100), new(-340, 100));
        play.WaitFor("交換所");
        Assert.Equal(
            [Standard, Tickets],
            play.Arrange(call =>
                call.Player.Get<GachaBook>().Runs.Where(each => each.Value.Value.IsSeen).Select(each => each.Key).Order().ToArray()
            )
        );
    }

    [Fact]
    public void The_back_key_closes_the_list_and_stays_on_the_screen()
    {
        Open(Standard);
        play.Tap("一覧");
        Assert.True(play.Find<GachaListView>()!.IsOpen);
        play.Back();
        Assert.False(play.Find<GachaListView>()!.IsOpen);
        play.Back();
        Assert.Equal((Presenter.Gacha, false), (play.Screen, play.Find<GachaListView>()!.IsOpen));
    }

    [Fact]
    public void Too_few_tickets_are_told_in_a_line_and_too_few_stones_lead_to_the_shop()
    {
        play.SetHeld(Reward.Item(Ticket, 0), Reward.PaidStones(0));
        Open(Tickets);
        play.Tap(GachaTable.Find(Tickets)!.Steps[0].Trades.First(trade => trade.Price.Id == Ticket).Name);
        play.WaitFor($"{ItemTable.Get(Ticket).Name}が不足しています（所持数 0）。");
        play.Tap("RightArrow");
        play.Tap(Trades.TenForPaidStones(Standard).Name);
        play.Tap("ショップへ");
        Assert.Equal(Presenter.Shop, play.Screen);
        LeaveShop();
        play.WaitFor(Trades.TenForPaidStones(Standard).Name);
    }

    [Fact]
    public void The_law_has_its_page_and_a_free_draw_takes_nothing()
    {
        Open(Standard);
        play.Tap("特定商取引法");
        play.WaitFor("特定商取引法に基づく表示");
        play.Back();
        play.Tap("無料");
        play.WaitFor($"「{GachaTable.Find(Standard)!.Name}」\nを無料で1回引きますか？");
        Assert.False(play.Sees("無償"));
    }

    [Fact]
    public void The_choice_is_asked_for_survives_a_look_at_a_character_and_is_saved()
    {
        Open(Select);
        play.Tap("提供割合");
        play.WaitFor("セレクト設定を完了後に表示されます");
        play.Tap(Trades.TenForStones(Select).Name);
        play.Tap("設定する");
        play.Tap("Candidate", near: "セレクト設定");
        play.Hold("Candidate", near: "セレクト設定");
        play.WaitFor("★5最大育成");
        play.Back();
        play.WaitFor("選択中");
        play.Tap("▼降順");
        play.Tap("Candidate", near: "セレクト設定");
        play.Tap("決定");
        Assert.Equal(2, play.Arrange(call => call.Player.Get<GachaBook>().Runs[Select].Value.Chosen.Length));
        play.Tap("提供割合");
        play.Tap("10回目");
        play.WaitFor($"{GachaTable.Find(Select)!.Steps[0].TenthRates![1] / 100m:0.00}%");
        play.ClosePopups();
        // The choice ends with the run.
        play.Time.Advance(TimeSpan.FromDays(14));
        play.Tap("提供割合");
        play.WaitFor("日付が変わりました。\n内容をご確認のうえ、もう一度お試しください。");
        play.ClosePopups();
        play.Tap("提供割合");
        play.WaitFor("セレクト設定を完了後に表示されます");
    }

    [Fact]
    public void The_pick_ups_and_the_stamp_cards_character_lead_back_to_the_same_gacha()
    {
        using var guest = Trades.InviteToCard(Yoru);
        Open(Paid);
        play.Tap("キャラ詳細");
        play.WaitFor("★5最大育成");
        play.Back();
        play.WaitFor($"残り{Trades.TenForPaidStones(Paid).Stock}回");
        play.Tap("スタンプカード");
        play.TapStamp(RewardKind.Character);
        play.WaitFor("★5最大育成");
        play.Back();
        play.TapStamp(RewardKind.Item);
        play.WaitFor("アイテム詳細");
    }

    [Theory]
    [InlineData(ApiName.GachaExecution, Standard, "ガチャを引く")]
    [InlineData(ApiName.GachaSelectUnitList, Select, "SelectPickup")]
    [InlineData(ApiName.GachaSelectUnitSave, Select, "SelectPickup", "決定")]
    [InlineData(ApiName.GachaRate, Standard, "提供割合")]
    [InlineData(ApiName.GachaUnitDetail, Standard, "キャラ詳細")]
    public void After_a_refusal_the_top_answers_again(ApiName api, int gacha, params string[] taps)
    {
        Open(gacha);
        Refuse(api);
        if (api == ApiName.GachaExecution)
            play.Tap(Trades.TenForStones(gacha).Name);
        foreach (string tap in taps)
            play.Tap(tap);
        play.WaitFor("いまはできません");
        play.Back();
        AssertAnswers();
    }

    [Fact]
    public void Without_a_gacha_the_player_is_told_so_and_led_home()
    {
        play.GoTo(Presenter.Home);
        JsonNode body = JsonNode.Parse(WireJson.Write(RepositoryClient.Envelope!))!;
        body["result"] = new JsonObject();
        var empty = new Interference { Body = BodyMask.Apply(body.ToJsonString(), play.Server.Masks.Request) };
        play.Server.Interfere = name => name == ApiName.GachaList ? empty : null;
        play.Host.Tap(play.Find("ガチャ")!);
        play.WaitFor("開催されているガチャがないため\nホームへ戻ります");
        play.Tap("閉じる");
        Assert.Equal(Presenter.Home, play.Screen);
        play.WaitFor("homeBtns");
    }

    [Fact]
    public void What_points_have_become_is_shown_when_their_gacha_has_turned()
    {
        Open(Select);
        play.Time.Advance(TimeSpan.FromDays(14));
        play.Tap("交換所");
        LeaveShop();
        play.WaitFor("アイテム変換");
        Assert.Contains("37", play.Texts);
    }

    [Theory]
    [InlineData(0.15, 0.07)]
    [InlineData(0.15, 0.11)]
    [InlineData(0.3, 0.2)]
    public void Quick_taps_on_two_draws_of_the_history_open_both_on_a_slow_machine(double frame, double first)
    {
        GachaHistoryEntity draw = new()
        {
            gacha_name = "",
            button_name = "",
            hst_date = "2026-04-01 12:00:00",
            emission_unit_list = [],
        };
        var history = new PopupGachaHistoryModel(new GachaHistoryResultEntity { gacha_history_list = [draw, draw, draw] });
        play.Host.Await(PopupController.Show<PopupGachaHistoryPresenter>(history));
        play.Settle();
        List<PopupGachaHistorySubListItemView> rows = play.Find<PopupGachaHistoryView>()!
            .Object.GetAllInChildren<PopupGachaHistorySubListItemView>();
        // The lower one first, so that nothing moves under the second tap.
        play.Host.Click([frame], (StageSearch.MiddleOf(rows[2].Object), first), (StageSearch.MiddleOf(rows[1].Object), first + 0.22));
        Assert.Equal(
            [false, true, true],
            rows.Select(row => row.Object.GetAllInChildren<Image>().Single(each => each.Object.Name == "openArrow").Object.ActiveSelf)
        );
    }

    [Fact]
    public void In_the_tutorial_nothing_but_the_draw_answers()
    {
        play.Arrange(call => call.Player.Get<TutorialBook>().TutorialStep = 10);
        TutorialManager.Instance.InjectProgress(10);
        Open(-1);
        play.Host.Tap(new Vector2(0, 0));
        play.Settle();
        play.Tap("履歴");
        play.Tap("ホーム");
        Assert.Equal((Presenter.Gacha, 0), (play.Screen, PopupController.GetPopupLength()));
        play.Tap(GachaTable.Tutorial.Steps[0].Trades[0].Name);
        play.Tap("キャンセル");
        play.Tap("ガチャを引く");
        Assert.Equal(10, play.Arrange(call => call.Player.Get<TutorialDrawBook>().Results.Length));
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        // Refuse all draws, so that the random taps stay on the gacha screen and in its popups.
        Refuse(ApiName.GachaExecution);
        new Walk(play, Presenter.Gacha).Take(taps: 600, proof: () =>
        {
            play.GoTo(Presenter.Gacha);
            AssertAnswers();
        });
    }
}
