/*
 * Tests small widgets of the kit one at a time: a stepper, page dots, a blinking cursor, paging
 * arrows, a slider and the filter for typed text. Most tests make a widget from its template,
 * subscribe to its events, let the host play presses and frames, and compare what was heard. Times
 * are simulated by the host, so the lengths of frames and pauses are part of each case.
 */
namespace VEM.Tests.Widgets;

public sealed class SmallWidgetTests : WidgetTestBase
{
    [Fact]
    public void Holding_plus_repeats_and_holding_max_does_not()
    {
        var stepper = Make<StepCountView>("Kit/Stepper");
        stepper.Initialize();
        // The second call must not subscribe the buttons again, or each press would be told twice
        // and the exact lists below would not match.
        stepper.Initialize();
        var steps = new List<StepCountBtn>();
        stepper.OnClickBtn.Subscribe(steps.Add);
        List<ButtonWrapper> buttons = stepper.Object.GetAllInChildren<ButtonWrapper>();
        // Held for 0.65 s, plus tells three steps. Max is held for 0.35 s below and tells just
        // one.
        Hold(buttons[2], 0.65);
        Assert.Equal([StepCountBtn.PlusBtn, StepCountBtn.PlusBtn, StepCountBtn.PlusBtn], steps);
        Hold(buttons[3], 0.35);
        Hold(buttons[1], 0.05);
        Assert.Equal([StepCountBtn.MaxBtn, StepCountBtn.MinusBtn], steps[3..]);
    }

    [Fact]
    public void Dots_are_built_anew_only_for_another_number_of_pages()
    {
        var dots = Make<CarouselIndicator>("Kit/PageDots");
        dots.CreateIndicator(5, false);
        SceneObject first = dots.Object.Children[0];
        // The same number keeps the existing dots, which the test sees by the identity of the
        // first child.
        dots.CreateIndicator(5, false);
        Assert.Same(first, dots.Object.Children[0]);
        dots.CreateIndicator(3, false);
        // Pages count from 0, so 1 lights the middle one of three dots.
        dots.SetIndicator(1);
        Assert.Equal([false, true, false], dots.Object.Children.Select(dot => dot.Child("on")!.ActiveSelf));
        // A single page needs no dots: the row reports IsFew and switches its object off.
        dots.CreateIndicator(1, false);
        Assert.Equal((true, false), (dots.IsFew, dots.Object.ActiveSelf));
    }

    /// <summary>
    /// Four dots need a width of 128. With onlyNarrower a row of 300 shrinks to 128 and one of 60
    /// stays at 60; without it the row of 60 grows to 128.
    /// </summary>
    [Theory]
    [InlineData(300, true, 128)]
    [InlineData(60, true, 60)]
    [InlineData(60, false, 128)]
    public void A_row_of_dots_may_be_kept_from_growing(float width, bool onlyNarrower, float expected)
    {
        var dots = Make<CarouselIndicator>("Kit/PageDots");
        dots.Place.Size = new Vector2(width, 32);
        dots.CreateIndicator(4, onlyNarrower);
        Assert.Equal(expected, dots.Place.Size.X);
    }

    [Fact]
    public void A_cursor_rests_fades_and_comes_back()
    {
        Host.FrameTime = 1 / 30.0;
        var group = Root.Add<CanvasGroup>();
        Root.Add<CursorFlash>();
        // Samples the alpha after each of 45 frames, which is 1.5 s at 30 frames a second. The
        // cursor is still opaque in the first ten samples, reaches 0.3 in sample 23 and is opaque
        // again in the last.
        float[] alphas = [.. Enumerable.Range(0, 45).Select(_ => Step())];
        Assert.Equal(10, Array.FindIndex(alphas, alpha => alpha < 1));
        Assert.Equal(23, Array.IndexOf(alphas, 0.3f));
        Assert.Equal(1, alphas[^1]);

        float Step()
        {
            Host.Step();
            return group.Alpha;
        }
    }

    [Fact]
    public void Paging_arrows_bob_together_and_tell_the_way()
    {
        var arrows = Make<ArrowButtonView>("Kit/Arrows");
        arrows.Initialize();
        var ways = new List<int>();
        arrows.OnClick.Subscribe(ways.Add);
        List<ButtonWrapper> buttons = arrows.Object.GetAllInChildren<ButtonWrapper>();
        Host.Run(0.5);
        for (int i = 0; i < 3; i++)
        {
            Host.Run(0.2);
            float left = buttons[0].Object.Children[0].Place.AnchoredPosition.X;
            float right = buttons[1].Object.Children[0].Place.AnchoredPosition.X;
            // Both arrows move by the same amount in opposite directions, at most 10 from their
            // place.
            Assert.Equal(-left, right, 0.01);
            Assert.InRange(MathF.Abs(left), 0, 10);
        }
        Hold(buttons[0], 0.05);
        Hold(buttons[1], 0.05);
        Assert.Equal([-1, 1], ways);
        // After Dispose a press must add nothing, so the count stays at the two ways heard before.
        arrows.Dispose();
        Hold(buttons[1], 0.05);
        Assert.Equal(2, ways.Count);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(6, 5)]
    public void An_arrow_turns_one_page_for_a_double_click_and_many_for_steady_quick_clicks(int clicks, int pages)
    {
        var arrows = Make<ArrowButtonView>("Kit/Arrows");
        int turned = 0;
        // The right arrow tells 1 for each page, so the sum is the number of pages turned. A
        // single click of a quick series is swallowed as the second half of a double click: 2
        // clicks turn 1 page, 6 turn 5.
        arrows.OnClick.Subscribe(way => turned += way);
        SceneObject right = arrows.Object.GetAllInChildren<ButtonWrapper>()[1].Object;
        for (int i = 0; i < clicks; i++)
            Host.Tap(right);
        Assert.Equal(pages, turned);
    }

    /// <summary>
    /// Pauses run from press to press. Six clicks 0.24 to 0.34 s apart all count, but in the second
    /// row the clicks form pairs 0.15 s apart, and each pair turns one page.
    /// </summary>
    [Theory]
    [InlineData(new[] { 0.34, 0.24, 0.29, 0.25, 0.3, 0.24 }, 6)]
    [InlineData(new[] { 0.15, 0.35, 0.15, 0.35 }, 2)]
    public void An_arrow_tells_steady_clicks_from_double_clicks(double[] pauses, int pages)
    {
        var arrows = Make<ArrowButtonView>("Kit/Arrows");
        int turned = 0;
        arrows.OnClick.Subscribe(way => turned += way);
        Vector2 right = StageSearch.MiddleOf(arrows.Object.GetAllInChildren<ButtonWrapper>()[1].Object);
        foreach (double pause in pauses)
        {
            Host.Play(() => Host.Loop.Input.Press(right, 0.05));
            // The press itself has taken 0.05 s of the pause.
            Host.Run(pause - 0.05);
        }
        Host.Run(1);
        Assert.Equal(pages, turned);
    }

    /// <param name="frames">The lengths of the frames.</param>
    [Theory]
    [InlineData(new[] { 0.125 }, 0.3, 19)]
    [InlineData(new[] { 0.25 }, 0.35, 20)]
    [InlineData(new[] { 0.3 }, 0.45, 20)]
    [InlineData(new[] { 0.02, 0.3, 0.1, 0.02, 0.2 }, 0.3, 19)]
    [InlineData(new[] { 0.3, 0.1, 0.1 }, 0.2, 19)]
    [InlineData(new[] { 0.3, 0.1, 0.1 }, 0.2, 1, 2)]
    public void Steady_clicks_count_on_a_slow_machine_too(double[] frames, double pause, int pages, int clicks = 20)
    {
        var arrows = Make<ArrowButtonView>("Kit/Arrows");
        int turned = 0;
        arrows.OnClick.Subscribe(way => turned += way);
        Vector2 right = StageSearch.MiddleOf(arrows.Object.GetAllInChildren<ButtonWrapper>()[1].Object);
        // Click i is due at i * pause, whatever the frames are. A frame of 0.3 s can cover two
        // clicks that are 0.2 s apart, and still at most one of the 20 may be lost. Two clicks
        // alone, 0.2 s apart, remain a double click.
        Host.Click(frames, [.. Enumerable.Range(0, clicks).Select(i => (right, i * pause))]);
        Assert.Equal(pages, turned);
    }

    [Fact]
    public void Quick_taps_on_both_arrows_count_on_a_slow_machine()
    {
        var arrows = Make<ArrowButtonView>("Kit/Arrows");
        var ways = new List<int>();
        arrows.OnClick.Subscribe(ways.Add);
        Vector2[] places = [.. arrows.Object.GetAllInChildren<ButtonWrapper>().Select(arrow => StageSearch.MiddleOf(arrow.Object))];
        // The taps are only 0.2 s apart, but on different arrows, so they must not be taken for a
        // double click.
        Host.Click([0.125], (places[0], 0), (places[1], 0.2));
        Assert.Equal([-1, 1], ways);
    }

    [Theory]
    [InlineData(true, 100, 40, true, 41)]
    [InlineData(true, 100, 40, false, 39)]
    [InlineData(false, 1, 0.5, true, 0.6)]
    public void A_slider_tells_the_next_step_when_it_is_let_go(bool whole, float max, float value, bool up, float told)
    {
        var slider = Make<CustomSlider>("Kit/Slider");
        slider.WholeNumbers = whole;
        slider.Max = max;
        slider.ReverseValue = up;
        float heard = 0;
        slider.OnPointerUpEvent.Subscribe(next => heard = next);
        Box box = slider.Place.Rect;
        // Taps the point that stands for the value: 40 of 100 lies 40% of the width from the left
        // edge. On release the slider tells the value one step further, by 1 for whole numbers and
        // by 0.1 otherwise, upwards if ReverseValue is set.
        Host.Tap(new Vector2(box.Left + box.Width * value / max, 0));
        Assert.Equal(told, heard, 0.001);
    }

    /// <summary>
    /// The star emoji takes two chars in a C# string, and both must go, while Japanese characters
    /// and line breaks stay.
    /// </summary>
    [Theory]
    [InlineData("a\\b", "ab")]
    [InlineData("星🌟空\n夜", "星空\n夜")]
    [InlineData("", "")]
    public void Typed_texts_lose_backslashes_and_emoji(string typed, string kept) =>
        Assert.Equal(kept, InputFieldUtiltiy.ChangeInputValue(typed));
}
