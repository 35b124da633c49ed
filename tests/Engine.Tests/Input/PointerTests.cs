using System.Numerics;
using R3;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class PointerTests : GameTestBase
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

    sealed class Gate : Component, IPressGate
    {
        public bool Admits(SceneObject hit) => false;
    }

    sealed class List : Component, IDrag, IDragCatch
    {
        public int Drags { get; private set; }

        public void OnDrag(PointerEvent pointer) => Drags++;

        public bool OnCatch(PointerEvent pointer) => false;

        public bool CanMove => true;
    }

    [Fact]
    public void A_refused_press_clicks_nothing_but_scrolls_the_list()
    {
        SceneObject window = Box("window", 0, 0, 300, 300);
        window.Add<Gate>();
        List list = window.Add<List>();
        Button button = Make("button", 0, 0, 50, window);
        Host.Tap(Vector2.Zero);
        Host.Drag(Vector2.Zero, new Vector2(0, 100));
        Assert.DoesNotContain("down", button.Take());
        Assert.True(list.Drags > 0);
    }

    [Fact]
    public void A_click_near_the_edge_counts_though_the_pressed_button_gets_smaller()
    {
        Button button = Make("button", 0, 0, 100);
        Host.Loop.Input.Report(0, TouchPhase.Down, new Vector2(46, 0));
        Host.Step();
        button.Object.Place.LocalScale = new Vector3(0.9f);
        Host.Step();
        Host.Loop.Input.Report(0, TouchPhase.Up, new Vector2(48, 0));
        Host.Step();
        Assert.StartsWith("down enter up click", button.Take());
    }

    [Fact]
    public void A_release_elsewhere_is_no_click()
    {
        Button button = Make("button", 0, 0, 50);
        Host.Drag(Vector2.Zero, new Vector2(200, 0));
        Assert.Equal("down enter exit up", button.Take());
    }

    /// <summary>
    /// While another finger is down, no button accepts a touch. So a touch that never ended would make the game unusable.
    /// </summary>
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

    /// <summary>The system gives a finger another number each time.</summary>
    [Theory]
    [InlineData("1 down, 2 down, 1 up, 2 up", 2)]
    [InlineData("1 down, 1 up, 2 down, 2 up", 1)]
    public void Two_quick_taps_in_a_slow_frame_are_those_of_one_finger(string touches, int fingers)
    {
        foreach (string[] touch in touches.Split(", ").Select(each => each.Split(' ')))
            Host.Loop.Input.Report(int.Parse(touch[0]), touch[1] == "down" ? TouchPhase.Down : TouchPhase.Up, Vector2.Zero);
        Host.Step();
        Assert.Equal(fingers, Host.Loop.Input.TouchCount);
    }

    [Fact]
    public void The_right_mouse_button_neither_ends_a_press_nor_clicks()
    {
        Button button = Make("button", 0, 0, 50);
        Host.Loop.Input.Report(0, TouchPhase.Down, Vector2.Zero);
        Host.Loop.Input.Report(0, TouchPhase.SecondaryClick, Vector2.Zero);
        Host.Step();
        Assert.Equal("down enter", button.Take());
        Host.Loop.Input.Report(0, TouchPhase.Up, Vector2.Zero);
        Host.Step();
        Assert.Equal("up click", button.Take());
    }

    sealed class Menu : Component, ISecondaryClick
    {
        public int Opened;

        public void OnSecondaryClick(PointerEvent pointer) => Opened++;
    }

    [Fact]
    public void A_right_click_goes_to_what_has_a_use_for_it()
    {
        Menu menu = Box("menu", 0, 0, 200, 200).Add<Menu>();
        Make("button", 0, 0, 50, menu.Object);
        Host.Loop.Input.Report(0, TouchPhase.SecondaryClick, Vector2.Zero);
        Host.Step();
        Assert.Equal(1, menu.Opened);
    }

    ScrollArea MakeScroll()
    {
        SceneObject view = Box("view", 0, 0, 200, 200);
        view.Add<TouchArea>();
        var scroll = view.Add<ScrollArea>();
        scroll.Content = Box("content", 0, 0, 200, 1000, view);
        scroll.VerticalPosition = 1;
        return scroll;
    }

    [Fact]
    public void A_list_follows_the_first_finger_until_that_is_lifted_or_the_list_hidden()
    {
        ScrollArea scroll = MakeScroll();
        int ended = 0;
        scroll.OnDragEnd.Subscribe(_ => ended++);
        float top = scroll.Content.Place.AnchoredPosition.Y;
        Touch(1, TouchPhase.Down, -50);
        Touch(1, TouchPhase.Move, 0);
        Touch(2, TouchPhase.Down, -90);
        Touch(2, TouchPhase.Move, 90);
        Touch(2, TouchPhase.Up, 90);
        Assert.Equal((top + 50, true, 0), (scroll.Content.Place.AnchoredPosition.Y, scroll.IsDragging, ended));
        Touch(1, TouchPhase.Move, 20);
        Assert.Equal(top + 70, scroll.Content.Place.AnchoredPosition.Y);
        scroll.Object.SetActive(false);
        Touch(1, TouchPhase.Up, 20);
        Assert.Equal((false, 1), (scroll.IsDragging, ended));

        void Touch(int finger, TouchPhase phase, float y)
        {
            Host.Loop.Input.Report(finger, phase, new Vector2(0, y));
            Host.Step();
        }
    }

    [Fact]
    public void A_press_that_becomes_a_scroll_gives_no_click()
    {
        ScrollArea scroll = MakeScroll();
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

    /// <summary>The hand moves while it presses a row, by so many pixels.</summary>
    [Theory]
    [InlineData(1000, 15, 1, true)]
    [InlineData(1000, 17, 1, false)]
    [InlineData(1000, 30, 2, true)]
    [InlineData(150, 30, 1, true)]
    [InlineData(150, 45, 1, false)]
    public void A_trembling_hand_can_press_the_rows_of_a_list(float length, float way, float unitsPerPixel, bool isClick)
    {
        ScrollArea scroll = MakeScroll();
        scroll.Content.Place.Size = new Vector2(200, length);
        scroll.VerticalPosition = 1;
        Button row = Make("row", 0, length / 2 - 50, 100, scroll.Content);
        Host.Loop.Input.UnitsPerPixel = unitsPerPixel;
        Host.Drag(new Vector2(0, 75), new Vector2(0, 75 - way), 3);
        Assert.Equal(isClick, row.Take().EndsWith("click"));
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
