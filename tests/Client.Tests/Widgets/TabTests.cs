/*
 * Tests the tab bar and its model: how tabs share the width, which of them answer a tap, and how
 * locking and selection change them. Show builds a bar 600 wide from a template made for the test
 * and records the ids it tells in clicked; TapAll then taps the places of three equal tabs.
 */
namespace VEM.Tests.Widgets;

public sealed class TabTests : ClientTestBase
{
    readonly List<int> clicked = [];

    /// <summary>
    /// The layout text goes into the template as further attributes. The frame at the end lets the
    /// bar arrange its tabs before a test measures or taps them.
    /// </summary>
    TabView Show(string template = "Kit/Tab", string layout = "", params TabItemModel[] tabs)
    {
        Templates.Read("Test/Tabs", $"<Use template='Kit/Tabs' size='600 56' itemTemplate='{template}' {layout}/>");
        TabView bar = Templates.Get("Test/Tabs")!.Instantiate<TabView>(Root);
        bar.OnClick.Subscribe(clicked.Add);
        bar.Initialize([.. tabs]);
        Host.Step();
        return bar;
    }

    static TabItemModel Tab(int id, bool selected = false) => new(id, true, selected, $"{id}", 0, false, "");

    void TapAll()
    {
        // Forgets earlier taps, so each check sees one round only.
        clicked.Clear();
        foreach (float x in (float[])[-200, 0, 200])
            Host.Tap(new Vector2(x, 0));
    }

    [Fact]
    public void Tabs_share_the_bar()
    {
        TabView bar = Show("Kit/Tab", "leftPadding='10' space='5'", Tab(0), Tab(1), Tab(2));
        Place[] places = [.. bar.Object.Child("root")!.Children.Select(tab => tab.Place)];
        // The padding of 10 and two gaps of 5 leave 580 of 600 for three tabs. Adding 300 below
        // measures their left edges from the bar's left end.
        Assert.All(places, place => Assert.Equal(580 / 3f, place.Size.X, 2));
        Assert.Equal([10, 208.33f, 406.67f], places.Select(place => MathF.Round(place.LocalPosition.X + place.Rect.Left + 300, 2)));
    }

    [Fact]
    public void The_selected_tab_and_locked_ones_are_silent()
    {
        TabView bar = Show("Kit/Tab", "", Tab(4), Tab(5), Tab(6));
        bar.UpdateItemSprite(4, true);
        bar.UpdateItemIsLocked(5, true, 0);
        TapAll();
        Assert.Equal([6], clicked);
        // LockTouchEnable lets a locked tab answer taps, and a tab that is no longer selected
        // answers again, so all three are heard.
        bar.LockTouchEnable(5, true);
        bar.UpdateItemSprite(4, false);
        TapAll();
        Assert.Equal([4, 5, 6], clicked);
    }

    [Fact]
    public void Tabs_with_icons_stay_silent_while_locked()
    {
        TabView bar = Show("Kit/TabWithIcon", "", Tab(0), Tab(1), Tab(2));
        bar.UpdateItemIsLocked(1, true, 0);
        // Unlike in the plain tab, this call does not make a locked tab answer.
        bar.LockTouchEnable(1, true);
        TapAll();
        Assert.Equal([0, 2], clicked);
    }

    [Theory]
    [InlineData("共闘")]
    [InlineData("腕だめしの塔")]
    public void A_lock_stands_beside_the_name(string name)
    {
        TabView bar = Show("Kit/Tab", "", Tab(0), Tab(1));
        var model = new TabModel();
        model.SetTabsValue([new TabItemModel(0, isUnlocked: false, selected: false, name, 24, ""), Tab(1)]);
        bar.Show(model);
        SceneObject tab = bar.Object.Child("root")!.Children[0];
        Place mark = tab.Child("isLocked")!.Place;
        float left = mark.LocalPosition.X - mark.Size.X / 2;
        // The mark must begin after the right end of the centred name, and its own right edge must
        // stay within the tab.
        Assert.InRange(left, tab.GetInChildren<VEMTextLabel>()!.PreferredSize.X / 2, tab.Place.Size.X / 2 - mark.Size.X);
    }

    [Fact]
    public void Unlocking_gives_a_tab_its_colours_back()
    {
        TabView bar = Show("Kit/Tab", "", Tab(0), Tab(1));
        VEMTextLabel label = bar.Object.GetInChildren<VEMTextLabel>()!;
        // Selects the tab first, so unlocking has to bring back the colour of a selected tab.
        bar.UpdateItemSprite(0, true);
        var color = label.GetColor();
        bar.UpdateItemIsLocked(0, true, 0);
        Assert.NotEqual(color, label.GetColor());
        bar.UpdateItemIsLocked(0, false, 0);
        Assert.Equal(color, label.GetColor());
    }

    [Fact]
    public void The_model_selects_the_first_tab_that_wants_it()
    {
        var model = new TabModel();
        model.SetTabsValue([Tab(3), Tab(4)]);
        // With no tab marked as selected, the first one's id is returned.
        Assert.Equal(3, model.GetSelectedTabValue());
        model.SetTabsValue([Tab(3), Tab(4, true), Tab(5, true)]);
        Assert.Equal(4, model.GetSelectedTabValue());
        // Selecting by id also clears the mark of tab 4, which leaves one selected tab.
        model.SetSelectedTabValue(5);
        Assert.Equal([false, false, true], model.GetTabsValue().Select(tab => tab.Selected));
    }
}
