using System.Numerics;
using Xunit;

namespace VEM.Engine.Tests;

public class PointerTests : GameTest
{
    sealed class Button : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
    {
        public readonly List<string> Log = [];

        public void OnPointerDown(PointerEvent pointer) => Log.Add("down");

        public void OnPointerUp(PointerEvent pointer) => Log.Add("up");

        public void OnPointerClick(PointerEvent pointer) => Log.Add("click");

        public void OnPointerEnter(PointerEvent pointer) => Log.Add("enter");

        public void OnPointerExit(PointerEvent pointer) => Log.Add("exit");

        public string Take()
        {
            string all = string.Join(" ", Log);
            Log.Clear();
            return all;
        }
    }

    Button Make(string name, float x, float y, float size, SceneObject? parent = null)
    {
        SceneObject scene = Box(name, x, y, size, size, parent);
        scene.Add<TouchArea>();
        return scene.Add<Button>();
    }

    [Fact]
    public void A_click_goes_to_the_topmost_object_that_catches_hits()
    {
        Button below = Make("below", 0, 0, 100);
        Button above = Make("above", 0, 0, 50);
        Host.Tap(new Vector2(10, 10));
        Assert.Equal("down enter up click", above.Take());
        Assert.Equal("", below.Take());
        above.Object.Get<TouchArea>()!.CatchesHits = false;
        Host.Tap(new Vector2(10, 10));
        Assert.Equal("down enter up click", below.Take());
        Assert.Equal("exit", above.Take());
    }

    [Fact]
    public void A_release_elsewhere_is_no_click()
    {
        Button button = Make("button", 0, 0, 50);
        Host.Drag(Vector2.Zero, new Vector2(200, 0));
        Assert.Equal("down enter exit up", button.Take());
    }

    /// <summary>While another finger is down, no button takes a touch: one that never ended would end the game.</summary>
    [Fact]
    public void A_touch_that_the_system_takes_away_has_ended_and_is_no_click()
    {
        Button button = Make("button", 0, 0, 50);
        Host.Loop.Input.Report(1, TouchPhase.Down, Vector2.Zero);
        Host.Step();
        Host.Loop.Input.Report(1, TouchPhase.Cancel, Vector2.Zero);
        Host.Step();
        Assert.Equal("down enter up exit", button.Take());
        Host.Step();
        Assert.Equal(0, Host.Loop.Input.TouchCount);
    }

    [Fact]
    public void A_press_that_becomes_a_scroll_gives_no_click()
    {
        SceneObject view = Box("view", 0, 0, 200, 200);
        view.Add<TouchArea>();
        var scroll = view.Add<ScrollArea>();
        scroll.Content = Box("content", 0, 0, 200, 1000, view);
        scroll.VerticalPosition = 1;
        Button button = Make("row", 0, 450, 80, scroll.Content);
        Host.Drag(new Vector2(0, 50), new Vector2(0, 90));
        Assert.Equal("down enter up", button.Take());
        Assert.InRange(scroll.VerticalPosition, 0.5f, 0.99f);
        Host.Run(3);
        Host.Drag(new Vector2(0, 50), new Vector2(0, -90), 3);
        Host.Drag(new Vector2(0, 50), new Vector2(0, -90), 3);
        Host.Run(3);
        Assert.Equal(1, scroll.VerticalPosition, 0.001f);
    }

    [Fact]
    public void Layers_with_an_order_cover_the_tree_and_a_locked_group_lets_touches_through()
    {
        Button high = Make("high", 0, 0, 50);
        high.Object.Add<Canvas>().Order = 5;
        Button late = Make("late", 0, 0, 50);
        Host.Tap(Vector2.Zero);
        Assert.Equal("", late.Take());
        high.Object.Add<CanvasGroup>().CatchesHits = false;
        Host.Tap(Vector2.Zero);
        Assert.Equal("down enter up click", late.Take());
    }

    [Fact]
    public void Clips_confine_touches()
    {
        SceneObject view = Box("view", 0, 0, 50, 50);
        view.Add<Clip>();
        Button button = Make("button", 0, 0, 200, view);
        Host.Tap(new Vector2(60, 0));
        Assert.Equal("", button.Take());
    }
}
