/*
 * Puts real card, panel and icon prefabs on the stage of a play host, feeds them models and reads
 * back the labels, sprites and flags that result. Record and Sister build the models, Make and the
 * template lookup build the components, and TextsOf and PictureOf read them. Most tests update one
 * component more than once, because the lists reuse their cells and nothing of an earlier model
 * may remain. Pictures arrive some time after an update, so the host has to run before a picture
 * is compared. The host belongs to the test instance and ends with Dispose.
 */
namespace VEM.Tests;

/// <summary>Tests of the cells of characters and sisters, and the panel from which a team is chosen.</summary>
public sealed class CellTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>
    /// A unit that reports itself as not owned, which brings out the 未所持 mark in the dimming test.
    /// </summary>
    sealed class Stranger : UnitModel, IMaybeOwned
    {
        public bool IsHave => false;
    }

    /// <summary>
    /// Waits on the host until the prefab has loaded, so callers get a component that is already on
    /// the stage. The name is given without folder or extension.
    /// </summary>
    T Make<T>(string name)
        where T : Component =>
        play
            .Host.Await(AssetWrapper<Template>.Load($"Assets/Prefabs/View/Chara/{name}.prefab"))!
            .Value.Instantiate<T>(play.Host.Loop.Stage.Root);

    /// <summary>
    /// The remainder keeps the picture ids between 1001001 and 1016001 however large the number is:
    /// 1 gives 1002001, and both 16 and 32 give 1001001. Different records can therefore share a
    /// picture, but not a unit id or a name.
    /// </summary>
    static UnitEntity Record(int number, int lender = 0) =>
        new()
        {
            unit_id = number,
            unit_illust_id = 1001001 + 1000 * (number % 16),
            character_name = $"名{number}",
            rarity = 3,
            max_rarity = 5,
            friend_user_id = lender,
        };

    static SisterModel Sister() =>
        SisterModel.Of(
            new SisterEntity
            {
                sister_unit_id = 9,
                unit_illust_id = Torte,
                character_name = "姉",
            }
        );

    /// <summary>
    /// Hidden and empty labels are left out and the order of the search is kept, so a comparison
    /// with a whole array also fails on a text too many.
    /// </summary>
    static string[] TextsOf(Component cell) =>
        [
            .. cell
                .Object.GetAllInChildren<Label>()
                .Where(label => label.Object.IsActive && label.Text is { Length: > 0 })
                .Select(label => label.Text!),
        ];

    /// <summary>
    /// Single throws unless the cell has exactly one view with this name. The result is null while
    /// that view has no sprite.
    /// </summary>
    static string? PictureOf(Component cell) =>
        cell.Object.GetAllInChildren<SpriteView>().Single(view => view.Object.Name == "renderComp").GetSprite()?.Name;

    [Fact]
    public void A_reused_card_shows_only_its_last_model()
    {
        var card = Make<UnitListTallItemView>("UnitListTallItem");
        UnitModel first = UnitModel.Of(Record(1));
        (first.NoticeFlg, first.Power) = (true, 777);

        card.UpdateView(first);
        card.UpdateView(Sister());

        // The id changes at once with the update, while the sister's picture is still on its way.
        Assert.Equal((9, false), (card.CharaId, card.IsIconComplete()));
        Assert.True(play.Host.RunUntil(card.IsIconComplete));
        // The extra time lets a late picture of the first model show itself before the comparison.
        play.Host.Run(0.3);
        Assert.Equal("sd_2004001_2_1", PictureOf(card));
        Assert.Equal(["姉"], TextsOf(card));
        Assert.False(play.Sees("noticeIcon") || play.Sees("rarity"));
    }

    [Fact]
    public void A_blank_cell_is_complete_and_keeps_nothing()
    {
        var cell = Make<UnitListItemView>("UnitListItem");
        UnitModel barred = UnitModel.Of(Record(1, lender: 5));
        (barred.IsProhibited, barred.EffectRate) = (true, 30);

        cell.UpdateView(barred);
        // A sister without an entity is the blank model. The unit before it was barred, had a rate
        // and came from friend 5, so each value checked below has something to be cleared from.
        cell.UpdateView(SisterModel.Of(null));

        Assert.Equal((true, false, 0, 0), (cell.IsIconComplete(), cell.IsGray, cell.CharaId, cell.FriendId));
        play.Host.Run(0.3);
        Assert.Empty(TextsOf(cell));
        Assert.Null(PictureOf(cell));
    }

    [Fact]
    public void A_cell_says_why_it_is_dimmed_and_forgets_it_with_the_next_model()
    {
        // Assigned hides the rental mark in the first case. With ChangeTarget added, as in the
        // second, the rental mark is shown together with 変更中.
        var cell = Make<UnitListItemView>("UnitListItem");
        (UnitModel Unit, string[] Marks)[] cases =
        [
            (new() { IsRental = true, Assigned = true }, ["編成中"]),
            (
                new()
                {
                    IsRental = true,
                    Assigned = true,
                    ChangeTarget = true,
                },
                ["レンタル", "変更中"]
            ),
            (new() { IsUsed = true }, ["出撃済み"]),
            (new() { IsProhibited = true }, ["編成不可"]),
            (new Stranger(), ["未所持"]),
        ];
        foreach (var (unit, marks) in cases)
        {
            // The marks are compared with all texts of the cell, so no sort value may be among
            // them.
            unit.SortType = UnitSortType.Non;
            unit.Picture.SetId(Akari);
            cell.UpdateView(unit);
            Assert.Equal(marks, TextsOf(cell));
            Assert.True(cell.IsGray);

            // The sister has none of these states, so a mark or a grey tint that stayed behind
            // would be seen here.
            cell.UpdateView(Sister());
            play.Host.Run(0.3);
            Assert.Equal(["姉"], TextsOf(cell));
            Assert.False(cell.IsGray);
        }
    }

    [Fact]
    public void An_events_rate_takes_the_place_of_the_themes_marks()
    {
        var cell = Make<UnitListItemView>("UnitListItem");
        UnitModel unit = UnitModel.Of(Record(1), UnitSortType.Non);
        unit.EffectRate = 30;
        // Values are hundredths of a percent, so 1250 is drawn as +12.5% and 500 as +5%. The entry
        // without a value adds no mark of its own.
        unit.ThemeEventBuffList =
        [
            new() { effect_type = 1, effect_value = 1250 },
            new() { effect_type = 2 },
            new() { effect_type = 2, effect_value = 500 },
        ];
        string[] Drawn()
        {
            cell.UpdateView(unit);
            play.Host.RunUntil(cell.IsIconComplete);
            return TextsOf(cell);
        }

        Assert.Equal(["30%", "名1"], Drawn());
        unit.SetEventEffect(null);
        Assert.Equal(["ATK", "+12.5%", "HP", "+5%", "名1"], Drawn());
        // A buff of zero draws neither its label nor its number.
        unit.ThemeEventBuffList = [new() { effect_type = 1, effect_value = 0 }];
        Assert.Equal(["名1"], Drawn());
    }

    [Fact]
    public void The_cursor_stays_with_its_row_while_cells_are_reused()
    {
        var panel = Make<UnitListView>("UnitListPanel");
        panel.Initialize();
        // Two friends lend a character with the same id.
        UnitModel[] units =
        [
            UnitModel.Of(Record(7, lender: 1)),
            UnitModel.Of(Record(7, lender: 2)),
            .. Enumerable.Range(10, 60).Select(id => UnitModel.Of(Record(id))),
        ];
        var rows = new ListModel(CustomeEventType.Click);
        rows.SetListItems([.. units]);
        // With all models marked as selected, a cursor that merely followed this flag would show
        // up in the wrong rows below.
        Array.ForEach(units, unit => unit.IsSelect = true);
        panel.InitializeList(rows, verpos: 1);
        // Scrolls, gives the cells time to be reused, and returns the entry whose cell has the
        // active cursor, or null if none in view has it. Position 1 is the top of the list and 0
        // its end.
        RosterEntry? Under(float position)
        {
            panel.CurrentList.SetVerticleNormalizedPosition(position);
            play.Host.Run(0.2);
            return panel
                .Object.GetAllInChildren<Image>()
                .Find(image => image.Object is { Name: "selectCursor", IsActive: true })
                ?.Object.GetInParents<UnitListItemView>()
                ?.Shown;
        }

        // Id 7 fits the first two rows, so the index, counted from zero, decides for the second.
        // With -1 the id alone decides: 69 is the last row, and 5 is in no row.
        panel.UpdateCursor(charaId: 7, index: 1);
        Assert.Same(units[1], Under(1));
        Assert.Null(Under(0));
        Assert.Same(units[1], Under(1));
        panel.UpdateCursor(charaId: 69, index: -1);
        Assert.Same(units[^1], Under(0));
        panel.UpdateCursor(charaId: 5, index: -1);
        Assert.Null(Under(1));

        units[1].Name = "別の名";
        // The other unit with id 7 must keep its old name, so the id alone can't choose the cell
        // to redraw.
        panel.UpdateIcon(units[1]);
        play.Host.Run(0.3);
        Assert.True(play.Sees("名7") && play.Sees("別の名"));
    }

    /// <summary>
    /// Counts of 0 and 11 leave the icon solid. At the same moment of the blink, a count of 3 has
    /// faded further than one of 7.
    /// </summary>
    [Theory]
    [InlineData(0, 255)]
    [InlineData(11, 255)]
    [InlineData(7, 217)]
    [InlineData(3, 127)]
    public void A_second_attribute_blinks_faster_as_it_runs_out(int countsLeft, int alpha)
    {
        AttributeIcon mark = Templates.Get("Kit/AttributeIcon")!.Instantiate<AttributeIcon>(play.Host.Loop.Stage.Root);
        mark.Initialize(UnitAttribute.Water);
        // The icon is already blinking when the tested count arrives, so the second call has to
        // replace a running blink.
        mark.SetSubAttributeIcon((int)UnitAttribute.Dark, time: 1);
        play.Host.Run(0.1);

        mark.SetSubAttributeIcon((int)UnitAttribute.Dark, countsLeft);
        play.Host.Run(0.15);

        Assert.InRange<int>(mark.SubIconImage!.Color.Alpha, alpha - 30, alpha + 30);
        mark.UpdateAttributeIcon((int)UnitAttribute.Fire, init: false, deity: true);
        Assert.Equal(
            (true, false, true),
            (play.Sees("attributeDeityMainIcon"), play.Sees("attributeIcon"), mark.SubIconImage.Object.IsActive)
        );
        // Attribute 0 stands for no second attribute and hides the icon.
        mark.SetSubAttributeIcon(0, 0);
        Assert.False(mark.SubIconImage.Object.IsActive);
    }
}
