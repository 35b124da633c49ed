namespace VEM.Tests.Widgets;

public sealed class ButtonTests : WidgetTestBase
{
    ButtonWrapper MakeButton(ButtonHoldType hold = ButtonHoldType.None)
    {
        ButtonWrapper button = Make<ButtonWrapper>("Kit/ButtonWhite");
        button.ButtonHoldType = hold;
        Note("click", button.OnClick);
        Note("hold", button.OnHold);
        return button;
    }

    [Theory]
    [InlineData(ButtonHoldType.None, 0.05, "click 150")]
    [InlineData(ButtonHoldType.None, 3, "click 3100")]
    [InlineData(ButtonHoldType.Hold, 0.4, "click 500")]
    [InlineData(ButtonHoldType.Hold, 2, "hold 500")]
    [InlineData(ButtonHoldType.Mash, 0.05, "click 150")]
    [InlineData(ButtonHoldType.Mash, 0.35, "hold 100, hold 200, hold 300")]
    public void A_press_is_a_click_or_holds_never_both(ButtonHoldType type, double seconds, string told)
    {
        ButtonWrapper button = MakeButton(type);
        Hold(button, seconds);
        Assert.Equal(told, Told());
        Hold(button, 0.05);
        Assert.Equal("click 150", Told());
    }

    [Theory]
    [InlineData(0.05, 1)]
    [InlineData(0.2, 1)]
    [InlineData(0.45, 1)]
    [InlineData(0.75, 4)]
    public void A_calm_click_counts_once_and_a_long_press_again_and_again(double seconds, int steps)
    {
        ButtonWrapper button = MakeButton(ButtonHoldType.Mash);
        int counted = 0;
        button.OnStep.Subscribe(_ => counted++);
        Hold(button, seconds);
        Assert.Equal(steps, counted);
    }

    [Fact]
    public void Buttons_answer_while_the_game_is_paused()
    {
        ButtonWrapper button = MakeButton(ButtonHoldType.Hold);
        Clock.Scale = 0;
        Hold(button, 0.05);
        Hold(button, 0.6);
        Assert.Equal("click 150, hold 500", Told());
        Assert.Equal(1, button.Place.LocalScale.X, 3);
    }

    [Fact]
    public void Only_one_finger_or_the_main_mouse_button_clicks()
    {
        ButtonWrapper button = MakeButton();
        Press(button, 1);
        Press(button, 2);
        Host.Loop.Input.Report(1, TouchPhase.Up, Vector2.Zero);
        Host.Loop.Input.Report(2, TouchPhase.Up, Vector2.Zero);
        Host.Run(0.2);
        Host.Loop.Input.Report(0, TouchPhase.SecondaryClick, Vector2.Zero);
        Host.Run(0.2);
        Assert.Equal("", Told());
        Host.Tap(button.Object);
        Assert.StartsWith("click", Told());
    }

    [Fact]
    public void A_button_locked_before_its_click_is_due_tells_nothing()
    {
        ButtonWrapper button = MakeButton();
        Press(button);
        Release(button);
        button.UpdateInteractable(false);
        Host.Run(0.5);
        Hold(button, 0.05);
        Assert.Equal("", Told());
        button.UpdateInteractable(true);
        Hold(button, 0.05);
        Assert.Equal("click 150", Told());
    }

    [Fact]
    public void A_group_locks_the_buttons_in_it()
    {
        ButtonWrapper button = MakeButton();
        var group = Root.Add<CanvasGroup>();
        group.Interactable = false;
        Hold(button, 0.05);
        Assert.Equal("", Told());
    }

    [Fact]
    public void Scrolling_a_list_by_its_button_clicks_nothing()
    {
        var list = new SceneObject("List", Root);
        list.Place.SizeDelta = new Vector2(400, 400);
        list.Add<TouchArea>();
        var content = new SceneObject("Content", list);
        content.Place.SizeDelta = new Vector2(400, 2000);
        list.Add(new ScrollArea { Content = content });
        ButtonWrapper button = MakeButton(ButtonHoldType.Hold);
        button.Object.SetParent(content);
        Host.Drag(Vector2.Zero, new Vector2(0, 30), 3);
        Host.Run(1);
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_button_hidden_under_the_finger_comes_back_at_rest()
    {
        ButtonWrapper button = MakeButton(ButtonHoldType.Mash);
        Press(button);
        Host.Run(0.05);
        Assert.True(button.Place.LocalScale.X < 0.95f);
        button.Object.SetActive(false);
        Host.Run(0.5);
        button.Object.SetActive(true);
        Host.Run(0.5);
        Assert.Equal("", Told());
        Assert.Equal(1, button.Place.LocalScale.X);
    }

    [Fact]
    public void The_release_is_told_at_once_and_with_the_click()
    {
        ButtonWrapper button = MakeButton();
        Note("down", button.OnDown);
        Note("up", button.OnUp);
        Hold(button, 0.2);
        Assert.Equal(["click 300", "down 0", "up 200", "up 300"], Told().Split(", ").Order());
    }
}
