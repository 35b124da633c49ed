namespace VEM.Tests.Widgets;

public sealed class GroupTests : WidgetTestBase
{
    readonly List<SelectButton> buttons = [];

    /// <summary>Creates a group with three buttons side by side.</summary>
    T MakeGroup<T>(string button, string attributes = "")
        where T : Component
    {
        string id = typeof(T) == typeof(VEMToggleButtonGroup) ? "ToggleButtons" : "radioButtons";
        Templates.Read(
            "Test/Group",
            $"""
            <{typeof(T).Name} {attributes}>
              <Use template="{button}" id="{id}" at="-300 0"/>
              <Use template="{button}" id="{id}"/>
              <Use template="{button}" id="{id}" at="300 0"/>
            </{typeof(T).Name}>
            """
        );
        var group = Templates.Get("Test/Group")!.Instantiate<T>(Root);
        buttons.AddRange(group.Object.GetAllInChildren<SelectButton>());
        return group;
    }

    string Selected => string.Concat(buttons.Select(button => button.IsSelected ? '1' : '0'));

    [Fact]
    public void One_radio_button_is_selected_and_only_changes_are_told()
    {
        var group = MakeGroup<VEMRadioButtonGroup>("Kit/Radio");
        group.UpdateSelected(1);
        Note("change", group.OnSelectedChanged);
        Host.Step();
        Assert.Equal("010", Selected);
        Host.Tap(buttons[1].Object);
        Assert.Equal("", Told());
        Host.Tap(buttons[2].Object);
        Assert.Equal(("001", 2), (Selected, group.SelectedIndex));
        Assert.StartsWith("change", Told());
        group.SetNotSelected();
        group.SetSelectedIndex(0);
        Assert.Equal("100", Selected);
        Assert.StartsWith("change", Told());
    }

    [Fact]
    public void A_double_click_switches_a_toggle_once()
    {
        MakeGroup<VEMToggleButtonGroup>("Kit/Choice");
        Host.Step();
        foreach (SelectButton button in buttons)
        {
            Host.Tap(button.Object);
            Host.Tap(button.Object);
        }
        Assert.Equal("111", Selected);
        Host.Run(0.3);
        Host.Tap(buttons[1].Object);
        Assert.Equal("101", Selected);
    }

    [Fact]
    public void A_second_touch_decides()
    {
        var group = MakeGroup<VEMDecideRadioButtonGroup>("Kit/Radio");
        group.SelectedIndex = -1;
        Note("change", group.OnSelectedChanged);
        Note("decide", group.OnDecide);
        Host.Step();
        Host.Tap(buttons[1].Object);
        Assert.StartsWith("change", Told());
        Host.Tap(buttons[1].Object);
        Assert.StartsWith("decide", Told());
    }

    [Fact]
    public void Where_the_pointer_selects_its_first_click_decides_nothing()
    {
        var group = MakeGroup<VEMDecideRadioButtonGroup>("Kit/Radio", "selectType=\"Over\"");
        group.SelectedIndex = -1;
        Note("decide", group.OnDecide);
        Host.Step();
        Host.Tap(buttons[0].Object);
        Assert.Equal(("100", ""), (Selected, Told()));
        Host.Loop.Input.Report(0, TouchPhase.Move, new Vector2(0, 300));
        Host.Step();
        Host.Tap(buttons[0].Object);
        Assert.StartsWith("decide", Told());
    }

    [Fact]
    public void An_exclusive_toggle_and_the_others_switch_each_other_off()
    {
        var group = MakeGroup<VEMToggleButtonGroup>("Kit/Choice", "isRemains=\"true\"");
        ((VEMToggleButton)buttons[0]).IsExclusive = true;
        group.SetSelectedList([1, 0, 0]);
        Note("change", group.OnSelectedChangedToggle);
        Host.Step();
        Host.Tap(buttons[1].Object);
        Host.Tap(buttons[2].Object);
        Assert.Equal("011", Selected);
        Host.Tap(buttons[0].Object);
        Assert.Equal("100", Selected);
        Host.Run(0.3);
        Told();
        Host.Tap(buttons[0].Object);
        Assert.Equal("100", Selected);
        Assert.StartsWith("change", Told());
        Assert.Equal([1, 0, 0], group.GetCheckList());
        group.SetSelectedList(null);
        Assert.Equal(("000", ""), (Selected, Told()));
    }

    [Fact]
    public void Buttons_made_of_records_belong_to_the_group_at_any_time()
    {
        var group = MakeGroup<VEMRadioButtonGroup>("Kit/Radio", "baseObject=\"Kit/Radio\"");
        Host.Step();
        group.CreatObjects([new VEMRadioButtonData(5, "四つめ")]);
        VEMRadioButton made = group.Object.GetAllInChildren<VEMRadioButton>()[3];
        made.Place.AnchoredPosition = new Vector2(0, 200);
        Assert.Equal("四つめ", made.Object.GetInChildren<VEMTextLabel>()!.Text);
        Host.Tap(made.Object);
        Assert.Equal(3, group.SelectedIndex);
    }
}
