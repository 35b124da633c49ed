/*
 * Drives the equipment list as a player would, by tapping the labels of its buttons and reading
 * what the screen then shows. Goods and pieces are arranged on the server, GoTo opens the screen,
 * and after the taps the texts, the marks and the server's own book are compared. The helpers and
 * the shared PlayHost come from the base class. Where Refuse makes a server call fail, it has to
 * precede the tap, and ReadNotice has to follow, since that lifts the refusal and closes the
 * popup.
 */
using VEM.Server;

namespace VEM.Tests.Equipment;

public sealed class EquipListTests : EquipScreenTestBase
{
    /// <summary>
    /// Opens the display settings, switches to a tab and taps the choices in order. The dialog
    /// stays open unless 決定 or キャンセル is among them.
    /// </summary>
    void Choose(string tab, params string[] choices)
    {
        play.Tap("dispolaySettingButton");
        play.Tap(tab);
        foreach (string choice in choices)
            play.Tap(choice);
    }

    void HoldCell(int place) => play.Hold(Cells[place].Name);

    [Fact]
    public void The_hub_leads_here_and_back()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CharaTop, true);
        play.GoTo(Presenter.Preaparation);
        play.Tap("装備");
        Assert.True(play.Sees("装備一覧"));
        play.Back();
        Assert.Equal(Presenter.Preaparation, play.Screen);

        play.GoTo(Presenter.Equip);
        play.Back();
        Assert.Equal(Presenter.Preaparation, play.Screen);
    }

    [Fact]
    public void Each_part_has_its_own_count_and_settings_and_keeps_them()
    {
        play.GoTo(Presenter.Equip);
        Assert.Equal([0], CellsWith("SelectedIconRoot"));
        Assert.Equal([0, 1, 2, 3, 4], CellsWith("hasReceived"));

        Choose("ソート", "ATK", "決定");
        Choose("フィルター", "魔法", "★★★");
        // The dialog is still open here, so this looks at the choices that the weapon filter
        // offers.
        Assert.False(play.Sees("覚醒可能"));
        play.Tap("決定");
        Assert.Equal(("ATK", 1), (Text("SortText_Off"), Cells.Length));
        // The filter leaves one cell but selects nothing, although the screen selected its first
        // cell when it was opened.
        Assert.True(play.Sees("装備を選択してください") && play.Sees("FillterOn"));

        play.Tap("防具");
        // Armor still has its own sort key, so the settings made for weapons did not reach it.
        Assert.Equal(("LV", $"{Book.Of(EquipmentPart.Armor).Count()}/100"), (Text("SortText_Off"), Text("haveCountText")));
        Choose("フィルター", "ロック中");
        Assert.False(play.Sees("武器種"));
        // Cancelling has to throw the tick away; the same tick, once confirmed below, empties the
        // list.
        play.Tap("キャンセル");
        Assert.True(play.Sees("FillterOff"));
        Choose("フィルター", "ロック中", "決定");
        Assert.True(play.Sees("条件に合う装備がありません") && !IsOn("強化"));

        // Opening the screen again brings the stored settings back. The weapon filter leaves one
        // piece, which is selected on opening, so its name appears.
        play.GoTo(Presenter.Equip);
        Assert.Equal(("ATK", EquipmentTable.Get(14003).Name), (Text("SortText_Off"), Text("equipName")));
        SaveManager store = GameUtility.GetSaveManager()!;
        // The filter is stored as bits, one for each choice: 1 << 3 for ★★★ and 1 << 5 for 魔法,
        // together 40.
        Assert.Equal(
            (5, 1 << 3 | 1 << 5),
            (store.GetSort(SaveManager.Key.EquipSort_Weapon), store.GetFilter(SaveManager.Key.EquipFilter_Weapon))
        );
    }

    [Fact]
    public void After_the_order_is_turned_the_piece_stays_selected_without_a_mark()
    {
        play.GoTo(Presenter.Equip);
        string selected = Text("equipName");
        play.Tap("▼降順");
        Assert.Equal((selected, true), (Text("equipName"), IsOn("強化")));
        // The mark belongs to a cell and the selection to a piece: turning the order clears the
        // first and keeps the second.
        Assert.Empty(CellsWith("SelectedIconRoot"));
        play.Tap("防具");
        // The turned direction carries over to armor, unlike the sort key and the filter.
        Assert.True(play.Sees("▲昇順"));
    }

    [Fact]
    public void An_awakened_piece_turns_to_its_enchantments_and_every_state_has_its_mark()
    {
        play.Arrange(call => call.Grant(EquipmentGrowth.Values.AwakeningCost));
        play.GoTo(Presenter.Equip, new EquipPresenterElementsModel(EquipPartType: EquipPartType.Ornaments));
        Assert.All(["awakeFrame", "resonanceBadge", "awakeTextRoot", "noticeIcon", "LimitText", "LockIconRoot"], mark =>
            Assert.NotEmpty(CellsWith(mark))
        );
        Assert.Equal(("陽ノ瀬 あかり専用 装飾品", "--"), (Text("equipPart"), Text("equipNextExp")));
        // This turns the window from parameters to enchantments. Cell 1 has none and falls back to
        // its parameters, yet the choice is remembered, so cell 0 shows its enchantments again
        // without another switch.
        play.Tap("切替");
        Assert.True(play.Sees("+5.6%") && play.Sees("grayRoot") && !play.Sees("parameterRoot"));
        TapCell(1);
        Assert.True(play.Sees("parameterRoot") && !play.Sees("切替"));
        TapCell(0);
        Assert.True(play.Sees("enchantRoot"));
    }

    [Fact]
    public void The_lock_shows_what_the_server_has_answered()
    {
        Own(new OwnedEquipment { Id = 10001 });
        play.GoTo(Presenter.Equip);
        play.Tap("lockButton");
        Assert.True(Book.Pieces[0].IsLocked && play.Sees("unlockButton"));
        Assert.Equal([0], CellsWith("LockIconRoot"));

        // The server does unlock the piece, but its reply is replaced by an error, so the client can't know.
        Refuse(ApiName.EquipProtection);
        play.Tap("unlockButton");
        ReadNotice(Refused);
        Assert.Equal([0], CellsWith("LockIconRoot"));

        // The request flips the lock on the server. The refused call left the piece unlocked
        // there, so this tap locks it again, and the button follows the answer instead of what the
        // client expected.
        play.Tap("unlockButton");
        Assert.True(Book.Pieces[0].IsLocked && play.Sees("unlockButton"));
    }

    [Theory]
    [InlineData(10003, "武器", "初期ステータス 最大レベル 初期ステータス", false)]
    [InlineData(31003, "装飾品：陽ノ瀬 あかり", "初期ステータス 最大覚醒強化 最大レベル 初期ステータス", true)]
    public void Holding_a_row_shows_the_phases_which_go_round(int kind, string part, string pages, bool isExclusive)
    {
        Own(new OwnedEquipment { Id = kind });
        // Integer division takes the part from the first digit of the kind: 10003 gives 1 and
        // 31003 gives 3. On another part the single piece would not be listed.
        play.GoTo(Presenter.Equip, new EquipPresenterElementsModel(EquipPartType: (EquipPartType)(kind / 10000)));
        HoldCell(0);
        Assert.Equal((part, isExclusive), (Text("exclusiveUnitNameText"), play.Sees("charaIconView")));
        // The last page repeats the first to prove the round: two taps bring the weapon back to
        // its start, three the exclusive ornament.
        foreach (string page in pages.Split(' '))
        {
            Assert.Equal((page, page == "最大覚醒強化" ? "覚醒強化" : "上限解放"), (Text("LvText"), Text("limitBreakTitleText")));
            play.Tap("LeftArrow");
        }
    }

    [Fact]
    public void A_detail_that_is_refused_gives_the_screen_back()
    {
        play.GoTo(Presenter.Equip);
        Refuse(ApiName.EquipDetail);
        HoldCell(0);
        ReadNotice(Refused);
        // This second hold can succeed because ReadNotice lifted the refusal, and it shows that
        // the failed call did not leave the screen blocked.
        HoldCell(0);
        Assert.True(play.Sees("装備詳細"));
    }

    [Fact]
    public void Slots_are_bought_as_far_as_the_money_and_the_limit_go()
    {
        EquipmentGrowth.Space slots = EquipmentGrowth.Values.Slots;
        // One step less than the limit allows, so that money stops the first purchase. If First
        // were 100, Most 200 and Step 10, this would be 9.
        int left = (slots.Most - slots.First) / slots.Step - 1;
        play.SetHeld(Reward.Coins(left * slots.Price));
        play.GoTo(Presenter.Equip);
        play.Tap("haveExpansionButton");
        play.Tap("最大");
        Assert.Equal(($"{left}", true), (Text("countValueText"), IsOn("はい")));
        play.Tap("最小");
        // Buys a single step, which leaves money for left - 1 steps and room for left.
        play.Tap("はい");
        play.Back();
        Assert.EndsWith($"/{slots.First + slots.Step}", Text("haveCountText"));
        Assert.True(play.Sees($"{play.Arrange(call => call.Held(ItemTable.Coin))}"));

        // One more price makes the money enough for left steps again. That is now also the room
        // that remains, so 最大 reaches the limit exactly.
        play.Arrange(call => call.Grant(Reward.Coins(slots.Price)));
        // Tap the lock button only to call the server: every answer of the server updates the player's coins.
        play.Tap("lockButton");
        play.Tap("haveExpansionButton");
        play.Tap("最大");
        Assert.Equal(($"{left}", $"{slots.Most}"), (Text("countValueText"), Text("expansionFrameText")));
        play.Tap("はい");
        play.Back();
        Assert.EndsWith($"/{slots.Most}", Text("haveCountText"));
        Assert.False(IsOn("haveExpansionButton"));
    }

    [Fact]
    public void An_expansion_that_is_refused_changes_nothing()
    {
        play.GoTo(Presenter.Equip);
        play.Tap("haveExpansionButton");
        // Takes the coins on the server while the dialog is open. The client still counts the old
        // sum and offers はい, so the refusal has to come from the server.
        play.Arrange(call => call.Pay(Reward.Coins(call.Held(ItemTable.Coin))));
        play.Tap("はい");
        ReadNotice($"{ItemTable.Get(ItemTable.Coin).Name}が足りません。");
        Assert.EndsWith($"/{EquipmentGrowth.Values.Slots.First}", Text("haveCountText"));
        play.Tap("防具");
        Assert.True(play.Sees("装備を選択してください"));
    }

    [Fact]
    public void Strengthening_is_given_the_selected_piece_and_the_list_comes_back_as_it_was()
    {
        play.GoTo(Presenter.Equip);
        // The list has to settle at its new position before the tap, because TapCell counts among
        // the cells that are visible then.
        List.SetVerticleNormalizedPosition(0.5f);
        play.Settle();
        TapCell(14);
        (string piece, int[] marked) = (Text("equipName"), CellsWith("SelectedIconRoot"));
        play.Tap("強化");
        Assert.Equal((true, piece), (play.Sees("装備強化"), Text("equipName")));
        play.Back();
        Assert.Equal(0.5f, List.GetScrollRect().VerticalPosition, precision: 2);
        // These are places among the visible cells, so they stand for the same row only if the
        // scroll position has come back too.
        Assert.Equal(marked, CellsWith("SelectedIconRoot"));
    }
}
