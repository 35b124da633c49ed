namespace VEM.Tests.Widgets;

public sealed class ListTests : ClientTestBase
{
    readonly List<int> clicked = [];
    ListView list = null!;

    public ListTests() => ComponentTypes.Add(typeof(ListTests).Assembly);

    public sealed class NumberRow : ListItemViewBase
    {
        public static int Drawn;
        public static bool IsLocked;

        public override bool GetAvailable() => !IsLocked;

        public override void UpdateView(IListItemModel model)
        {
            base.UpdateView(model);
            Number = model.GetIdValue();
            Drawn++;
        }

        public int Number { get; private set; }
    }

    /// <summary>Shows a list of 300 x 300 with rows of 100 x 50.</summary>
    ListModel Show(int count, string layout = "row='7'", string kind = "List")
    {
        (NumberRow.Drawn, NumberRow.IsLocked) = (0, false);
        Templates.Read("Test/Row", "<NumberRow size='100 50'><CustomEventView id='eventView' anchor='Stretch'/></NumberRow>");
        Templates.Read("Test/List", $"<Use template='Kit/{kind}' size='300 300' itemTemplate='Test/Row' {layout}/>");
        list = Templates.Get("Test/List")!.Instantiate<ListView>(Root);
        list.OnClick.Subscribe(data => clicked.Add(data.Id));
        var model = new ListModel(CustomeEventType.Click);
        model.SetListItems([.. Enumerable.Range(0, count).Select(i => new PlainItem(i))]);
        list.Initialize(model);
        Host.Step();
        return model;
    }

    int[] Shown() => [.. list.GetItemViews().Where(row => row.Object.ActiveSelf).Select(row => ((NumberRow)row).Number)];

    /// <summary>Returns the number of the row at this point of the stage.</summary>
    int At(float x, float y) =>
        list.GetItemViews()
            .Where(row => row.Object.IsActive && row.Place.Rect.Contains(row.Place.ToLocal(new Vector2(x, y))))
            .Cast<NumberRow>()
            .Single()
            .Number;

    int Tap(float x, float y)
    {
        clicked.Clear();
        Host.Tap(new Vector2(x, y));
        return Assert.Single(clicked);
    }

    [Fact]
    public void Ten_thousand_rows_need_only_those_in_view()
    {
        Show(10_000);
        NumberRow[] rows = [.. list.GetItemViews().Cast<NumberRow>()];
        Assert.Equal(7, rows.Length);
        for (int i = 0; i < 40; i++)
        {
            Host.Drag(new Vector2(-100, -140), new Vector2(-100, 140), 4);
            Host.Run(0.4);
        }
        Assert.Empty(clicked);
        Assert.Equal(rows.ToHashSet(), [.. list.GetItemViews().Cast<NumberRow>()]);
        Assert.Equal(Enumerable.Range(Shown()[0], 7), Shown());
        Assert.True(Shown()[0] > 200);
        Host.Run(5);
        Assert.Equal(At(-100, 60), Tap(-100, 60));
    }

    [Fact]
    public void The_last_of_ten_thousand_rows_stands_at_the_end()
    {
        Show(10_000);
        list.SetVerticleNormalizedPosition(0);
        Host.Step();
        Assert.Equal(9_999, Tap(-100, -140));
        Assert.Equal(9_994, Tap(-100, 140));
        list.SetVerticleNormalizedPosition(1);
        NumberRow.Drawn = 0;
        Host.Step();
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], Shown());
        Assert.True(NumberRow.Drawn <= 7);
    }

    [Fact]
    public void A_list_is_held_at_its_ends()
    {
        Show(10);
        Host.Drag(new Vector2(-100, 100), new Vector2(-100, -140));
        Assert.Equal(0, At(-100, 149));
        Host.Drag(new Vector2(-100, -140), new Vector2(-100, 1400), 3);
        Assert.Equal(9, At(-100, -149));
    }

    [Theory]
    [InlineData(0, 1, 0.05)]
    [InlineData(0, 1, 0.15)]
    [InlineData(1, -1, 0.15)]
    public void It_stays_at_its_end_when_the_pointer_rests_beyond_it(float end, int way, double rest)
    {
        Show(12);
        list.GetScrollRect().VerticalPosition = 0.5f;
        Host.Loop.Input.Report(0, TouchPhase.Down, new Vector2(-100, -140 * way));
        Host.Step();
        for (float y = -140; y <= 400; y += 20)
        {
            Host.Loop.Input.Report(0, TouchPhase.Move, new Vector2(-100, y * way));
            Host.Step();
        }
        // The hand moves sideways.
        Host.Loop.Input.Report(0, TouchPhase.Move, new Vector2(-99, 400 * way));
        Host.Run(rest);
        Assert.Equal(end, list.GetScrollRect().VerticalPosition, 0.001f);
        Host.Loop.Input.Report(0, TouchPhase.Up, new Vector2(-99, 400 * way));
        Host.Run(1);
        Assert.Equal(end, list.GetScrollRect().VerticalPosition, 0.001f);
    }

    [Fact]
    public void It_stays_at_its_end_when_it_gets_shorter_under_a_finger()
    {
        ListModel model = Show(100);
        list.SetVerticleNormalizedPosition(0);
        Host.Loop.Input.Report(0, TouchPhase.Down, new Vector2(-100, 0));
        Host.Loop.Input.Report(0, TouchPhase.Move, new Vector2(-100, 40));
        Host.Step();
        model.ListItems.RemoveRange(50, 50);
        list.UpdateView(model);
        Host.Step();
        Host.Loop.Input.Report(0, TouchPhase.Up, new Vector2(-100, 40));
        Host.Run(1);
        Assert.Equal(0, list.GetScrollRect().VerticalPosition, 0.001f);
    }

    [Fact]
    public void Its_bar_moves_it_and_hides_when_there_is_nothing_to_move()
    {
        ListModel model = Show(10_000, "");
        Host.Drag(new Vector2(143, 140), new Vector2(143, -300));
        Assert.Equal(9_999, Tap(-100, -140));
        Host.Drag(new Vector2(143, -140), new Vector2(143, -4));
        Assert.InRange(At(-100, 1), 4_500, 5_500);
        model.ListItems.RemoveRange(3, 9_997);
        list.UpdateView(model, true);
        Host.Step();
        Assert.False(list.GetScrollRect().VerticalBar!.Object.ActiveSelf);
    }

    [Fact]
    public void A_press_on_a_running_list_stops_it_and_opens_nothing()
    {
        Show(10_000);
        Host.Drag(new Vector2(-100, -140), new Vector2(-100, 140), 3);
        Host.Tap(new Vector2(-100, 60));
        Assert.Empty(clicked);
        float position = list.GetScrollRect().VerticalPosition;
        Host.Run(0.5);
        Assert.Equal(position, list.GetScrollRect().VerticalPosition);
        Assert.Equal(At(-100, 60), Tap(-100, 60));
    }

    [Fact]
    public void Several_rows_stand_side_by_side()
    {
        Show(10, "row='7' column='2' space='10 20' leftPadding='5' topPadding='30'");
        Assert.Equal(0, Tap(-143, 118));
        Assert.Equal(3, Tap(-33, 45));
        list.SetVerticleNormalizedPosition(0);
        Host.Step();
        Assert.Equal([8, 9], Shown()[^2..]);
        Assert.Equal(30 + 5 * 70 - 20, list.GetContentSize(0).Y);
    }

    [Fact]
    public void A_list_may_scroll_sideways()
    {
        Show(100, "column='5' row='2'", "ListSideways");
        Assert.Equal(5, Tap(60, 80));
        list.SetScrollPosition(50, 100, true);
        Host.Step();
        Assert.Contains(50, Shown());
        Host.Drag(new Vector2(100, 100), new Vector2(-5000, 100), 3);
        Host.Run(3);
        Assert.Equal(99, Tap(140, 80));
    }

    [Fact]
    public void A_hidden_list_keeps_its_place()
    {
        ListModel model = Show(100);
        list.SetCenterItem(50, 100);
        Host.Step();
        int[] before = Shown();
        Assert.Contains(50, before);
        list.Object.SetActive(false);
        list.UpdateView(model, true);
        list.Object.SetActive(true);
        Host.Step();
        Assert.Equal(before, Shown());
    }

    [Fact]
    public void A_shorter_model_leaves_no_old_rows()
    {
        ListModel model = Show(100);
        list.SetVerticleNormalizedPosition(0);
        Host.Step();
        model.ListItems.RemoveRange(3, 97);
        list.UpdateView(model, true);
        Assert.Equal([0, 1, 2], Shown());
        model.ListItems.Clear();
        list.UpdateView(model);
        Host.Step();
        Assert.Empty(Shown());
    }

    [Fact]
    public void A_row_is_silent_whenever_it_is_locked()
    {
        Show(10);
        Assert.Equal(0, Tap(-100, 140));
        clicked.Clear();
        NumberRow.IsLocked = true;
        Host.Tap(new Vector2(-100, 140));
        Assert.Empty(clicked);
        NumberRow.IsLocked = false;
        Assert.Equal(0, Tap(-100, 140));
    }

    [Fact]
    public void A_click_under_way_when_the_list_is_disposed_of_reaches_nobody()
    {
        Show(10);
        Host.Loop.Input.Report(0, TouchPhase.Down, new Vector2(-100, 140));
        Host.Loop.Input.Report(0, TouchPhase.Up, new Vector2(-100, 140));
        Host.Step();
        list.Dispose();
        Host.Run(0.3);
        Assert.Empty(clicked);
    }

    [Fact]
    public void An_unknown_id_gives_the_first_row()
    {
        var model = new ListModel();
        Assert.Null(model.GetItem(4));
        Assert.Equal(-1, model.GetItemIndex(4));
        model.SetListItems([new PlainItem(7), new PlainItem(4)]);
        Assert.Equal((1, 0), (model.GetItemIndex(4), model.GetItemIndex(5)));
        Assert.Equal(7, model.GetItem(5)!.GetIdValue());
    }
}
