using VEM.Server;

namespace VEM.Tests.Equipment;

public sealed class EquipGrowthTests : SmithyTestBase
{
    const int Sword = 10003;

    /// <summary>The title of the practice quest that drops the material for awakening.</summary>
    static readonly string powderQuest = SearchTable.Find(70301003)!.Stage.Title!;

    static int[] Caps => EquipmentTable.Get(Sword).Grade.Caps;

    /// <summary>Returns the coins that it costs to use this number of the weakest ore.</summary>
    static int CoinsFor(int ores) => ores * WeakestOre.Exp * Prices.CoinsPerExp;

    [Theory]
    [InlineData(2, 10, 2, 2)]
    [InlineData(5, 0, 3, 0)]
    [InlineData(1, 3, 1, 3)]
    [InlineData(0, 0, 0, 0)]
    public void The_automatic_choice_fills_what_is_missing_with_the_richest_first(int large, int small, int takesLarge, int takesSmall)
    {
        MaterialModel[] ores =
        [
            MaterialModel.Of(new() { eff_value = 30, have_count = small }),
            MaterialModel.Of(new() { eff_value = 100, have_count = large }),
        ];
        new ExpPreview(new(Level: 1, MaxLevel: 2, TotalExp: 0, CurrentExp: 0, MaxExp: 250), [new(2, 250, 300)], ores).SetUseCountsAuto();
        Assert.Equal([takesSmall, takesLarge], ores.Select(ore => ore.GetUseCount()));
    }

    [Fact]
    public void Strengthening_brings_what_was_previewed_also_a_second_time()
    {
        Open(new OwnedEquipment { Id = Sword });
        Assert.False(IsOn("強化する"));
        foreach (string choice in (string[])["Plus", "おまかせ"])
        {
            Tap(choice);
            int attack = int.Parse(Text("paramValue")) + int.Parse(Text("paramUpValue"));
            (int coins, string next) = (Held(Coin) - int.Parse(Text("costCoinText")), Text("equipNextExp"));
            Tap("強化する");
            Assert.Equal((attack, coins, next), (int.Parse(Text("paramValue")), Held(Coin), Text("equipNextExp")));
            Assert.Equal((attack, "0"), (Piece.AsEntity().parameter_list[0].parameter_value, Text("costCoinText")));
        }
    }

    [Fact]
    public void The_last_ores_are_spent_only_after_a_question()
    {
        HasSpentAllOres = false;
        foreach (SmithyPrices.Ore ore in Prices.Ores)
            Hold(ore.Item, ore == WeakestOre ? 1 : 0);
        Open(new OwnedEquipment { Id = Sword });
        Tap("Plus", "強化する", "いいえ");
        Assert.Equal(1, Held(WeakestOre.Item));
        Tap("強化する", "はい");
        Assert.Equal(0, Held(WeakestOre.Item));
    }

    [Fact]
    public void Too_few_coins_keep_the_button_off_and_a_refusal_keeps_the_choice()
    {
        Hold(Coin, 5 * CoinsFor(1));
        Open(new OwnedEquipment { Id = Sword });
        play.Tap("おまかせ");
        Assert.False(IsOn("強化する"));
        Tap("リセット", "Plus");
        Refuse(ApiName.EquipStrengExec);
        Tap("強化する");
        ReadNotice(Refused);
        Assert.Equal(($"{CoinsFor(1)}", true), (Text("costCoinText"), IsOn("強化する")));
    }

    [Fact]
    public void A_copy_and_an_item_break_two_limits_but_a_locked_copy_is_refused()
    {
        OwnedEquipment copy = new() { Id = Sword };
        Open(copy with { Level = Caps[2], LimitBreaks = 2 }, copy with { Wearer = Akari }, copy with { IsLocked = true });
        TapCell(1);
        play.WaitFor("装備にロックがかかっているため、素材にできません");
        foreach (int cell in (int[])[1, 2, 0, 1])
            TapCell(cell);
        Assert.Equal([0, 2], CellsWith("CheckMark"));
        play.Tap("解放する");
        Assert.True(play.Sees("AttensionText"));
        Tap("決定");
        play.WaitFor("これ以上上限解放できません");
        Assert.Equal((4, 0), (Piece.LimitBreaks, Held(StandIn)));
        Assert.Equal([1, 3], Book.Pieces.Select(piece => piece.Serial));
    }

    [Fact]
    public void An_ornament_goes_from_its_last_break_through_its_cap_to_awakening()
    {
        Hold(Prices.Ores[^1].Item, 9);
        Hold(Coin, 900_000);
        play.Arrange(call => call.Grant(EquipmentGrowth.Values.AwakeningCost));
        Open(Grown with { Level = Grown.Kind.Grade.Caps[^2], LimitBreaks = Grown.LimitBreaks - 1 });
        TapCell(0);
        Tap("解放する", "決定");
        play.Tap("武具覚醒");
        play.WaitFor("最大レベルにすることで武具覚醒機能が解放されます");
        Tap("おまかせ", "強化する", "覚醒する", "実行");
        play.WaitFor("エンチャント枠が解放されました！");
        play.Tap("OK");
        Assert.True(Piece is { IsAwakened: true, IsLocked: true });
        Assert.All((string[])["覚醒強化", "エンチャント", "resonanceButton", "unlockButton", "enchantRoot"], name =>
            Assert.True(play.Sees(name), name)
        );
    }

    [Fact]
    public void Awakening_needs_every_item()
    {
        play.Arrange(call => call.Grant(EquipmentGrowth.Values.AwakeningCost));
        Reward rarest = EquipmentGrowth.Values.AwakeningCost[1];
        Hold(rarest.Id, rarest.Count - 1);
        Open(Grown);
        Assert.False(IsOn("覚醒する"));
    }

    [Fact]
    public void The_awakening_tab_leads_to_its_quest_and_back()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.JointQuest, true);
        Open(Grown);
        play.Tap("素材を集める");
        play.WaitFor(powderQuest);
        play.Back();
        play.WaitFor("覚醒する");
    }

    [Fact]
    public void The_material_quest_leads_back_to_the_same_piece_and_from_there_to_its_opener()
    {
        foreach (SubTutorialSceneType guide in Enum.GetValues<SubTutorialSceneType>().SkipLast(1))
            GameManager.Instance.SetSubTutorialFlgs(guide, true);
        Own(Grown, Grown with { Id = 30003 });
        Reopen(from: Presenter.Home);
        Tap("素材を集める");
        Assert.True(play.Screen == Presenter.Quest && play.Sees(powderQuest), play.Describe());
        play.Back();
        play.WaitFor("覚醒する");
        Assert.Equal(Piece.Kind.Name, Text("equipName"));
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void Resonance_names_what_is_missing_and_offers_nothing_twice()
    {
        int core = Prices.ResonanceItem;
        Hold(core, 0);
        Hold(StandIn, 2);
        Open(Awakened, new OwnedEquipment { Id = Pendant });
        play.Tap("resonanceButton");
        play.WaitFor("アイテムが足りません");
        Hold(core, Prices.Resonances[0].Items + Prices.Resonances[1].Items);
        Reopen();
        play.Tap("MaterialSlot");
        TapCell(0);
        Tap("キャンセル");
        play.Tap("resonanceButton");
        play.WaitFor("素材にする装備を選んでください");
        Assert.True(IsDimmed("resonanceButton"));
        play.Tap("MaterialSlot");
        TapCell(0);
        Tap("決定");
        Assert.False(IsDimmed("resonanceButton"));
        Tap("resonanceButton", "決定", "OK", "MaterialSlot");
        Assert.Equal(2, Cells.Length);
        TapCell(0);
        TapCell(1);
        Tap("決定", "resonanceButton", "決定");
        Assert.Equal((2, 0, 0, 0), (Piece.Resonance, Held(core), Held(StandIn), PopupController.GetPopupLength()));
    }

    [Fact]
    public void A_tap_on_a_chosen_material_takes_back_that_one()
    {
        Hold(Prices.ResonanceItem, Prices.Resonances[1].Items);
        Hold(StandIn, 0);
        OwnedEquipment copy = new() { Id = Pendant };
        Open(Awakened with { Resonance = 1, Level = Awakened.Level + EquipmentGrowth.Values.ResonanceLevels }, copy, copy, copy);
        play.Tap("MaterialSlot");
        TapCell(2);
        TapCell(0);
        Assert.Equal([0, 2], CellsWith("CheckMark"));
        SceneObject slots = play.Find<PopupEquipResonanceCostSelectView>()!.Slots.Object;
        Vector2[] places = [.. slots.GetAllInChildren<EquipResonanceCostIconView>().Select(slot => StageSearch.MiddleOf(slot.Object))];
        play.Host.Tap(places[0]);
        play.Settle();
        Assert.Equal([0], CellsWith("CheckMark"));

        // On a slow machine, the second of two quick taps begins before the first one is reported.
        TapCell(2);
        play.Host.Click([0.125], (places[1], 0), (places[0], 0.2));
        Assert.Empty(CellsWith("CheckMark"));
    }

    [Fact]
    public void A_refused_tab_leaves_the_open_one_and_back_without_history_leads_to_the_list()
    {
        Open(new OwnedEquipment { Id = Sword });
        Refuse(ApiName.EquipLimitBreakData);
        play.Tap("item1");
        ReadNotice(Refused);
        Assert.True(play.Sees("おまかせ"));
        play.Back();
        play.WaitFor("装備一覧");
        Reopen(from: Presenter.Home);
        play.Back();
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Fact]
    public void A_held_plus_counts_up_until_nothing_is_left()
    {
        Hold(WeakestOre.Item, 4);
        Open(new OwnedEquipment { Id = Sword });
        play.Hold("Plus", near: ItemTable.Get(WeakestOre.Item).Name);
        Assert.Equal($"{CoinsFor(4)}", Text("costCoinText"));
        Tap("リセット", "Plus");
        play.Host.Run(1);
        Assert.Equal($"{CoinsFor(1)}", Text("costCoinText"));
    }

    [Fact]
    public void A_tap_ends_the_gauge_early()
    {
        Open(new OwnedEquipment { Id = Sword });
        Tap("おまかせ");
        play.Host.Tap(play.Find("強化する")!);
        Assert.True(play.Host.RunUntil(() => play.Sees("GageSkipPanel")));
        play.Host.Tap(play.Find("GageSkipPanel")!);
        play.Host.Run(0.1);
        Assert.False(play.Sees("GageSkipPanel"));
        play.Host.Run(5);
        Assert.Contains($"{Piece.Level}", play.Texts);
        Assert.True(Piece.Level > 1);
    }

    [Fact]
    public void A_held_material_shows_its_detail_and_is_not_chosen()
    {
        Open(new OwnedEquipment { Id = Sword, Level = 30 }, new OwnedEquipment { Id = Sword });
        foreach (int cell in (int[])[0, 1])
        {
            play.Host.Loop.Input.Report(0, TouchPhase.Down, StageSearch.MiddleOf(Cells[cell]));
            play.Host.Run(1);
            play.Host.Loop.Input.Report(0, TouchPhase.Up, default);
            play.Settle();
            Assert.Equal(1, PopupController.GetPopupLength());
            Assert.Equal(cell == 0, play.Find<PopupEquipDetailView>() is not null);
            play.Back();
        }
        Assert.Empty(CellsWith("CheckMark"));
    }

    [Fact]
    public void Without_a_copy_or_an_item_the_limit_break_says_so_and_no_other_tab_does()
    {
        Hold(StandIn, 0);
        Open(new OwnedEquipment { Id = Sword, Level = 30 });
        Assert.True(play.Sees("素材を所持していません") && !IsOn("解放する"));
        play.Tap("item0");
        Assert.False(play.Sees("素材を所持していません"));
    }
}
