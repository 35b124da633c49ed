namespace VEM.Tests.Widgets;

public sealed class CustomEventViewTests : WidgetTestBase
{
    CustomEventView MakeView(params CustomeEventType[] kinds)
    {
        var scene = new SceneObject("Row", Root);
        var view = scene.Add<CustomEventView>();
        view.Initialize(kinds);
        Note("down", view.OnDown);
        Note("up", view.OnUp);
        Note("click", view.OnClick);
        Note("hold", view.OnHold);
        Note("short hold", view.OnHold_S);
        Host.Step();
        return view;
    }

    [Fact]
    public void A_hold_takes_the_click_of_its_press()
    {
        CustomEventView view = MakeView(CustomeEventType.Click, CustomeEventType.Hold);
        Hold(view, 0.6);
        Assert.Equal("down 0, hold 500, up 700", Told());
        Hold(view, 0.2);
        Assert.Equal("down 0, up 300, click 300", Told());
    }

    [Fact]
    public void A_short_hold_leaves_the_click()
    {
        CustomEventView view = MakeView(CustomeEventType.Click, CustomeEventType.Hold_S);
        Hold(view, 0.7);
        Assert.Equal("down 0, short hold 500, up 800, click 800", Told());
        Hold(view, 0.4);
        Assert.Equal("down 0, up 500, click 500", Told());
    }

    [Theory]
    [InlineData(0, "down 0, up 300, click 300")]
    [InlineData(2, "down 0, up 250, click 250")]
    public void Its_time_follows_the_game_but_never_stands_still(float speed, string told)
    {
        CustomEventView view = MakeView(CustomeEventType.Click);
        Clock.Scale = speed;
        Hold(view, 0.2);
        Assert.Equal(told, Told());
        Assert.Equal(1, view.Place.LocalScale.X, 3);
    }

    /// <summary>
    /// A row of a list may already show something else when the click on it is reported. Then the click must not count for the new content.
    /// </summary>
    [Fact]
    public void A_click_that_is_due_is_not_taken_for_one_on_the_next_subject()
    {
        CustomEventView view = MakeView(CustomeEventType.Click);
        Press(view);
        Release(view);
        view.ChangeSubject();
        Host.Run(0.5);
        Assert.Equal("down 0, up 117", Told());
        Hold(view, 0.2);
        Assert.Equal("down 0, up 300, click 300", Told());
    }

    [Fact]
    public void Events_speak_of_what_the_view_shows_when_they_come()
    {
        CustomEventView view = MakeView(CustomeEventType.Click, CustomeEventType.Hold);
        var seen = new List<(int, int, Vector2)>();
        view.OnClick.Merge(view.OnHold).Subscribe(data => seen.Add((data.Id, data.Type, data.Position)));
        view.UpdateView(7, 1);
        view.Place.AnchoredPosition = new Vector2(30, 0);
        Press(view);
        Release(view);
        view.UpdateView(8, 2);
        Host.Run(0.2);
        Hold(view, 0.6);
        Assert.Equal([(8, 2, new Vector2(30, 0)), (8, 2, Vector2.Zero)], seen);
    }

    [Fact]
    public void Two_fingers_or_a_locked_view_tell_nothing()
    {
        CustomEventView view = MakeView(CustomeEventType.Click, CustomeEventType.Hold);
        view.UpdateInteractable(false);
        Hold(view, 0.2);
        Assert.Equal("", Told());
        view.UpdateInteractable(true);
        Host.Loop.Input.Report(1, TouchPhase.Down, new Vector2(500, 0));
        Press(view, 2);
        Release(view, 2);
        Host.Run(0.3);
        Assert.Equal("", Told());
    }

    [Fact]
    public void Only_the_main_mouse_button_clicks()
    {
        MakeView(CustomeEventType.Click);
        Host.Loop.Input.Report(0, TouchPhase.SecondaryClick, Vector2.Zero);
        Host.Run(0.3);
        Assert.DoesNotContain("click", Told());
    }

    [Fact]
    public void Without_kinds_touches_go_through()
    {
        CustomEventView below = MakeView(CustomeEventType.Click);
        CustomEventView above = MakeView();
        above.Initialize(CustomeEventType.Click);
        Hold(below, 0.1);
        Assert.Equal("down 0, up 200, click 200", Told());
    }

    [Fact]
    public void After_its_disposal_not_even_a_click_under_way_is_told()
    {
        CustomEventView view = MakeView(CustomeEventType.Click);
        Press(view);
        Release(view);
        view.Dispose();
        Host.Run(0.5);
        Assert.Equal("down 0", Told());
    }
}
