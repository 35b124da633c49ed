/*
 * Builds equipment cells, the status window and the sliding windows straight from their prefabs,
 * without the equipment scene or a server, and reads the result from the objects on the stage.
 * Make puts a view below Root, Status also initializes and fills the status window, and Shown,
 * Texts and Gauge look things up by name. Loads and animations run over frames, so a test has to
 * step or run the host before it reads what they have done.
 */
using static VEM.Tests.Equipment.Pieces;

namespace VEM.Tests.Equipment;

/// <summary>Tests of the cells and the status window of equipment, including what only the strengthening screen uses.</summary>
public sealed class EquipViewTests : ClientTestBase
{
    /// <summary>
    /// xUnit constructs the class anew for each test, so the texts are loaded before a view is
    /// made.
    /// </summary>
    public EquipViewTests() => Host.Await(TextManager.Initialize());

    T Make<T>(string name)
        where T : Component => SourceContent.Template(Host, $"Assets/Prefabs/View/Equip/{name}.prefab")!.Instantiate<T>(Root);

    EquipStatusView Status(EquipDataModel piece, bool isSelectEnchant = false)
    {
        var status = Make<EquipStatusView>("Status");
        status.Initialize();
        status.Setup(piece, isSelectEnchant);
        Host.Step();
        return status;
    }

    SceneObject[] Shown(string name) => [.. Host.Loop.Stage.Named(name)];

    /// <summary>
    /// Joins the active labels below all objects of this name, in stage order. Hidden labels are
    /// left out, so a row that is switched off vanishes from the result.
    /// </summary>
    string Texts(string name) =>
        string.Join(
            ' ',
            Shown(name).SelectMany(part => part.GetAllInChildren<Label>()).Where(label => label.Object.IsActive).Select(label => label.Text)
        );

    Slider Gauge(string name) => Shown(name)[0].Get<Slider>()!;

    [Fact]
    public void A_cell_that_is_used_again_while_it_loads_belongs_to_the_new_row_at_once()
    {
        var cell = Make<EquipListMultiSelectItemView>("TickCell");
        cell.Initialize([CustomeEventType.Click]);
        List<int> tapped = [];
        cell.OnClick.Subscribe(touch => tapped.Add(touch.Id));
        cell.UpdateView(
            new EquipSubListItemModel(3, Sword(1, piece => (piece.IsLock, piece.LimitBreakCount) = (true, 2))) { IsSelected = true }
        );
        // The second row arrives before the host has run a frame, so the picture of the first can
        // still be loading. The tap that follows must already report row 8.
        cell.UpdateView(new EquipSubListItemModel(8, Sword(2, piece => piece.EquipIllustId = "equip_0020001")));
        Host.Tap(Vector2.Zero);
        Host.RunUntil(() => Shown("renderComp").Length > 0);
        // Gives a late picture of the first row the time to arrive, where it would wrongly replace
        // the second.
        Host.Run(0.5);
        Assert.Equal([8], tapped);
        Assert.Equal("equip_0020001", Shown("renderComp")[0].Get<Image>()!.Sprite!.Name);
        Assert.Empty(new[] { "LockIconRoot", "LimitText", "CheckMark" }.SelectMany(Shown));
    }

    /// <summary>
    /// Rarity has no figure of its own and falls back to the level. Ex reads START_EX, Wait turns
    /// the stored 2 into -2, and Atk shows 152 for a stored 101.
    /// </summary>
    [Theory]
    [InlineData(EquipSortType.Rarity, "LV", "7")]
    [InlineData(EquipSortType.Crt, "ｸﾘﾃｨｶﾙ", "1500")]
    [InlineData(EquipSortType.Ex, "EX", "4")]
    [InlineData(EquipSortType.Wait, "行動CT", "-2")]
    [InlineData(EquipSortType.Atk, "ATK", "152")] // With the bonus of her kind of weapon.
    public void A_cell_shows_the_figure_that_its_list_is_sorted_by(EquipSortType sort, string title, string figure)
    {
        EquipDataModel piece = Sword(1, piece => (piece.EquipLevel, piece.IsSpFlg) = (7, true));
        piece.EquipParameters =
        [
            new(EquipParameterType.ATK, 101),
            new(EquipParameterType.CRT, 1500),
            new(EquipParameterType.START_EX, 4),
            new(EquipParameterType.WAIT, 2),
        ];
        Make<EquipListItemView>("Cell").UpdateView(new EquipSubListItemModel(0, piece) { SortType = sort });
        Assert.Equal((title, figure), (Texts("countTitleText"), Texts("countText")));
    }

    [Fact]
    public void A_material_carries_no_marks_of_the_piece_before()
    {
        var cell = Make<EquipListMultiSelectItemView>("TickCell");
        cell.UpdateView(
            new EquipSubListItemModel(
                0,
                Sword(1, piece => (piece.IsEquipAwake, piece.ResonanceCount, piece.EquippedUnit) = (true, 2, ByAkari))
            )
        );
        string[] marks = ["awakeFrame", "awakeRarity", "resonanceBadge", "hasReceived", "equiptype", "countText"];
        // Finding the marks first proves that their names are right; otherwise the check for their
        // absence below could pass on a misspelt name.
        Assert.Equal(marks.Length, marks.SelectMany(Shown).Count());
        var ore = new EquipDataModel { EquipRarity = 2, EquipIllustId = "Assets/AssetBundles/Sprites/Item/L/item_0016001.png" };
        cell.UpdateView(new EquipSubListItemModel(1, ore, EquipListItemType.Item));
        Assert.Empty(marks.SelectMany(Shown));
    }

    [Fact]
    public void The_window_shows_the_parameters_that_count_as_far_as_it_has_rows()
    {
        EquipDataModel piece = Sword(1, piece => piece.IsSpFlg = true);
        // Nine parameters, of which seven are zero. The zeros must neither be shown nor take a row
        // from those that count.
        piece.EquipParameters =
        [
            new(EquipParameterType.HP, 0),
            new(EquipParameterType.ATK, 101),
            new(EquipParameterType.CRT, 1250),
            .. Enumerable.Repeat(new EquipParameter(EquipParameterType.WEIGHT, 0), 6),
        ];
        EquipStatusView status = Status(piece);
        Assert.Equal("ATK 152 クリティカル 12.50％", Texts("parameters"));
        // Critical values are hundredths of a percent: 1250 reads 12.50％, and a rise of 50 reads
        // +0.50％.
        status.UpdateStatusUpText(EquipParameterType.CRT, 1250, 50);
        Assert.EndsWith("12.50％ +0.50％", Texts("parameters"));
    }

    [Fact]
    public void Frames_of_the_piece_before_do_not_stay_but_a_draw_changes_only_its_own()
    {
        EquipDataModel piece = Sword(1);
        // Frame 4 is closed, yet its effect is still written out; it accounts for the single
        // grayRoot.
        piece.EquipEnchantFrameSkillPairModels =
        [
            Frame(1, EquipEnchantEffectType.HP, 40, tier: 1),
            Frame(4, EquipEnchantEffectType.Crt, 12.5f, isOpen: false, tier: 9),
        ];
        EquipStatusView status = Status(piece, isSelectEnchant: true);
        Assert.Equal("HP +40% Crt +12.5%", Texts("enchantRoot"));
        Assert.Equal((1, 1, 20), (Shown("grayRoot").Length, Shown("godIconEffectRoot").Length, Gauge("effectValueGauge").Value));

        // The update names frame 1 alone, so frame 4 has to keep its text.
        status.UpdateEnchant([Frame(1, EquipEnchantEffectType.Attack, 15)]);
        Assert.Equal("Attack +15% Crt +12.5%", Texts("enchantRoot"));

        // Setup, unlike UpdateEnchant, replaces the whole set: frame 1 has to disappear, and frame
        // 4, now without an effect, must not keep its old text.
        piece.EquipEnchantFrameSkillPairModels =
        [
            Frame(2, EquipEnchantEffectType.HP, 20),
            Frame(4, EquipEnchantEffectType.HP, 20) with
            {
                SkillEffectModel = null,
            },
        ];
        status.Setup(piece, isSelectEnchant: true);
        Assert.Equal("HP +20%", Texts("enchantRoot"));

        // A piece without frames shows its parameters even though enchantments were asked for.
        status.Setup(Sword(2), isSelectEnchant: true);
        Assert.Equal((0, 1), (Shown("enchantRoot").Length, Shown("parameterRoot").Length));
    }

    /// <summary>
    /// The gauge starts at 30 of 100. Three levels and a rest of 50 pass through 4 to 7 and end at
    /// 50. With a rest of 0 it stays full at 300, the size of the last level filled, and with
    /// neither levels nor rest it does not move from 30.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "4", 30)]
    [InlineData(0, 80, "4", 80)]
    [InlineData(3, 50, "4 5 6 7", 50)]
    [InlineData(3, 0, "4 5 6 7", 300)]
    public void The_gauge_runs_through_every_level_in_half_a_second(int levels, int rest, string seen, float end)
    {
        EquipStatusView status = Status(Sword(1));
        Task run = status.GageAnim(levels, current: 30, rest, [.. new[] { 100, 200, 300, 400 }.Take(levels + 1)], currentLv: 4, maxLv: 20);
        double began = Clock.Now;
        List<string> shown = [];
        // Takes one sample per frame, and at least one even if the task is complete at once. The
        // second word of the text is the level.
        for (; !run.IsCompleted || shown.Count == 0; Host.Step())
            shown.Add(Texts("equipLevel").Split(' ')[1]);
        Assert.Equal((seen, end), (string.Join(' ', shown.Distinct()), Gauge("equipExpGauge").Value));
        // The time does not grow with the number of levels. The lower bound falls to 0 when there
        // is nothing to run through.
        Assert.InRange(Clock.Now - began, levels + rest == 0 ? 0 : 0.45, 0.6);
    }

    [Fact]
    public void The_gauge_stops_where_it_is_skipped_and_does_not_wait_for_a_clock_that_stands_still()
    {
        EquipStatusView status = Status(Sword(1));
        Task run = status.GageAnim(upLevel: 0, current: 0, next: 90, [100], currentLv: 1, maxLv: 20);
        Host.Run(0.2);
        float reached = Gauge("equipExpGauge").Value;
        // The skip ends the task at the next step and leaves the gauge where it was, not at the 90
        // it was heading for.
        status.IsGageSkip = true;
        Host.Step();
        Assert.Equal((true, reached), (run.IsCompleted, Gauge("equipExpGauge").Value));

        (status.IsGageSkip, Clock.Scale) = (false, 0);
        Host.Step();
        // The scale of 0 stops the clock, so waiting for time to pass would never end. The gauge
        // has to jump to its final 90 within one step.
        run = status.GageAnim(upLevel: 1, current: 0, next: 90, [100, 200], currentLv: 1, maxLv: 20);
        Host.Step();
        Assert.Equal((true, 90), (run.IsCompleted, Gauge("equipExpGauge").Value));
    }

    [Fact]
    public void Slides_that_interrupt_each_other_end_in_place()
    {
        var top = Make<EquipTopView>("EquipTopView");
        // Reads the places afresh at each call, with the top view's window before that of the
        // status view.
        float[] Places() => [.. Root.GetAllInChildren<SlidingWindow>().Select(window => window.Place.LocalPosition.X)];
        // Not awaited, so that the opposite slide below starts while this one is still under way.
        Task.WhenAll(top.HideWindow(), top.StatusView.HideWindow()).Forget();
        Host.Run(0.05);
        Task.WhenAll(top.ShowWindow(), top.StatusView.ShowWindow()).Forget();
        // Long enough for the interrupted slide to have done harm: if it went on moving the
        // windows, they would not rest at 0.
        Host.Run(0.3);
        Assert.Equal([0, 0], Places());
        Host.Await(Task.WhenAll(top.HideWindow(), top.StatusView.HideWindow()));
        Host.Step();
        // Hidden windows lie on opposite sides, one 1400 to the right and the other 800 to the
        // left.
        Assert.Equal([1400, -800], Places());
    }
}
