using System.Globalization;

namespace VEM.Tests;

public sealed class PopupViewTests : PopupTestBase
{
    /// <summary>If there are more sounds than buttons, the sounds are ignored.</summary>
    [Theory]
    [InlineData("SE_2003 SE_2002", "SE_2002")]
    [InlineData("SE_2003 SE_2002 SE_2003 SE_2003", "SE_2006")]
    public void Buttons_answer_and_sound_by_their_position(string sounds, string heard)
    {
        PopupViewBase view = Build([7, 8, 9], sounds.Split(' '), null, out List<IPopupData> answers);
        Press(1);
        Assert.Equal((3, 8), (Assert.Single(answers).Idx, answers[0].BtnId));
        Assert.True(HasSounded(heard));
        Assert.False(view.IsHide);
    }

    /// <summary>The last flag is for taps beside the window.</summary>
    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, true)]
    public void Only_enabled_buttons_answer(bool first, bool second, bool last)
    {
        Build([7, 8, 9], null, [first, second, last], out List<IPopupData> answers);
        Press(0);
        Press(1);
        PressBeside();
        int[] expected = first ? [7] : [8, -1];
        Assert.Equal(expected, answers.Select(answer => answer.BtnId));
    }

    /// <summary>
    /// A click only counts if it was meant for the new window. If the player simply goes on clicking quickly, the clicks were meant for
    /// what was there before.
    /// </summary>
    /// <param name="opener">Where the player has clicked to open the window.</param>
    /// <param name="clicks">
    /// The next clicks: where they are, and how many seconds after the previous click. A 2 after the place makes it a double click.
    /// </param>
    [Theory]
    [InlineData("yes", "yes 0.3, yes 0.3, yes 0.5, yes 0.5, yes 0.2, yes 0.4", "")]
    [InlineData("yes", "yes 0.3, yes 0.3, yes 0.8", "yes")]
    [InlineData("beside", "yes 0.1, yes 0.2", "yes")]
    [InlineData("beside", "yes 0.4", "yes")]
    [InlineData("beside", "beside 0.4", "")]
    [InlineData("beside", "beside 0.4, beside 0.4", "")]
    [InlineData("beside", "beside 0.4, beside 0.4, beside 0.4", "beside")]
    [InlineData("beside", "beside 0.4, beside 0.8", "beside")]
    [InlineData("beside", "cross 0.25", "cross")]
    [InlineData("cross", "cross 0.2", "")]
    [InlineData("cross", "cross 0.45", "cross")]
    [InlineData("yes", "yes2 0.8", "yes")]
    [InlineData("yes2", "yes2 0.4, yes2 0.4", "")]
    [InlineData("yes2", "yes2 0.4, yes2 0.9", "yes")]
    [InlineData("cross2", "cross2 0.8", "cross")]
    [InlineData("beside", "yes2 0.4", "yes")]
    public void A_new_window_knows_which_clicks_are_meant_for_it(string opener, string clicks, string answer)
    {
        PopupViewBase view = Build([7, 8, 9], [Se.Cancel, Se.Decide, Se.Decide], null, out List<IPopupData> answers);
        Dictionary<string, (Vector2 Place, int Id)> parts = new()
        {
            ["cross"] = (new(-200, 0), 7),
            ["yes"] = (new(0, 0), 8),
            ["beside"] = (new(600, 300), -1),
        };
        Host.Await(view.Hide(new PopupData(3, 0)));
        double last = Clock.RealNow;
        Click(opener);
        view.Initialize(new PopupData(3, 0), [7, 8, 9], [Se.Cancel, Se.Decide, Se.Decide]);
        view.Show().Forget();
        foreach (string[] click in clicks.Split(", ").Select(click => click.Split(' ')))
        {
            Host.Run(last + double.Parse(click[1], CultureInfo.InvariantCulture) - Clock.RealNow);
            last = Clock.RealNow;
            Click(click[0]);
        }
        // Both halves of a double click may be answers. The popup takes the first.
        Assert.Equal(answer.Length > 0 ? [parts[answer].Id] : [], answers.Select(each => each.BtnId).Distinct());

        // The second press of a double click comes before its first click is reported.
        void Click(string where)
        {
            Vector2 place = parts[where.TrimEnd('2')].Place;
            if (where.EndsWith('2'))
            {
                Host.Play(() => Host.Loop.Input.Press(place, 0.03));
                Host.Run(0.04);
            }
            Host.Tap(place);
        }
    }

    [Fact]
    public void A_double_click_of_which_a_slow_machine_sees_both_presses_at_once_is_an_answer()
    {
        PopupViewBase view = Build([7, 8, 9], null, null, out List<IPopupData> answers);
        Host.Await(view.Hide(new PopupData(3, 0)));
        Host.Tap(Vector2.Zero);
        view.Show().Forget();
        Host.Run(1);
        foreach (TouchPhase phase in new[] { TouchPhase.Down, TouchPhase.Up, TouchPhase.Down, TouchPhase.Up })
            Host.Loop.Input.Report(0, phase, Vector2.Zero);
        Host.Run(0.5);
        Assert.Equal([8], answers.Select(each => each.BtnId).Distinct());
    }

    [Fact]
    public void Who_aims_at_a_button_while_the_window_loads_gets_it_with_the_next_click()
    {
        PopupViewBase view = Build([7, 8, 9], null, null, out List<IPopupData> answers);
        Host.Await(view.Hide(new PopupData(3, 0)));
        Host.Tap(new Vector2(600, 300));
        view.Initialize(new PopupData(3, 0), [7, 8, 9]);
        Host.Tap(Vector2.Zero);
        view.Show().Forget();
        Host.Run(0.3);
        Host.Tap(Vector2.Zero);
        Assert.Equal(8, Assert.Single(answers).BtnId);
    }

    /// <summary>Then all clicks seem to be old, as if the window hadn't been visible yet.</summary>
    [Fact]
    public void A_click_counts_when_the_clock_of_the_window_system_has_fallen_behind()
    {
        Build([7, 8, 9], null, null, out List<IPopupData> answers);
        Host.Loop.Input.Report(0, TouchPhase.Down, Vector2.Zero, age: 3);
        Host.Loop.Input.Report(0, TouchPhase.Up, Vector2.Zero, age: 3);
        Host.Run(0.3);
        Assert.Single(answers);
    }

    [Fact]
    public void A_window_that_nobody_has_asked_for_must_be_seen_before_it_is_answered()
    {
        PopupViewBase view = Build([7, 8, 9], null, null, out List<IPopupData> answers);
        Host.Await(view.Hide(new PopupData(3, 0)));
        Host.Tap(new Vector2(600, 300));
        Host.Run(2);
        view.Initialize(new PopupData(3, 0), [7, 8, 9]);
        view.Show().Forget();
        Host.Run(0.3);
        Host.Tap(Vector2.Zero);
        Assert.Empty(answers);
        Host.Run(0.3);
        Host.Tap(Vector2.Zero);
        Assert.Equal(8, Assert.Single(answers).BtnId);
    }

    [Fact]
    public void A_steady_click_that_misses_the_opening_window_is_no_pause()
    {
        PopupViewBase view = Build([7, 8, 9], null, null, out List<IPopupData> answers);
        Host.Await(view.Hide(new PopupData(3, 0)));
        Host.Tap(Vector2.Zero);
        Host.Run(0.25);
        view.Show().Forget();
        view.btns[1].UpdateEnable(false);
        Host.Tap(Vector2.Zero);
        view.btns[1].UpdateEnable(true);
        Host.Run(0.35);
        Host.Tap(Vector2.Zero);
        Assert.Empty(answers);
    }

    PopupViewBase Build(int[] ids, string[]? sounds, bool[]? enables, out List<IPopupData> answers)
    {
        var view = Templates.Get("Test/Popup")!.Instantiate<PopupViewBase>(On(PopupLayer.First));
        view.Initialize(new PopupData(3, 0), ids, sounds, enables);
        Host.Await(view.Show());
        Read();
        List<IPopupData> heard = answers = [];
        view.OnClick.Subscribe(heard.Add);
        return view;
    }
}
