namespace VEM.Novel.Tests;

/// <summary>Tests of the story player's commands, with one short scenario for each group of commands.</summary>
public sealed class CommandTests
{
    [Fact]
    public void A_page_is_typed_out_and_turned_by_taps()
    {
        string slow = new('a', 60);
        using var reading = new Reading($"{slow}\nAnn: two|lines");
        Assert.True(reading.Engine.Window.IsTyping);
        reading.Host.Tap(Vector2.Zero);
        Assert.Equal((slow, false), (reading.Page, reading.Engine.Window.IsTyping));
        reading.Host.Tap(Vector2.Zero);
        Assert.Equal("two\nlines", reading.Page);
        reading.Turn();
        Assert.False(reading.Engine.Player.IsPlaying);
    }

    [Fact]
    public void The_right_mouse_button_hides_the_window_and_a_tap_brings_it_back()
    {
        using var reading = new Reading("one\ntwo");
        foreach (bool isHidden in (bool[])[true, false, true])
        {
            reading.Host.Loop.Input.Report(0, TouchPhase.SecondaryClick, Vector2.Zero);
            reading.Host.Step();
            Assert.Equal(isHidden, reading.Engine.IsWindowHidden);
        }
        reading.Host.Tap(Vector2.Zero);
        Assert.Equal((false, "one"), (reading.Engine.IsWindowHidden, reading.Page));
    }

    [Theory]
    [InlineData(0, "left aside back one end")]
    [InlineData(1, "right deep deeper other end")]
    public void Choices_branches_and_calls_lead_through_the_pages(int choice, string pages)
    {
        using var reading = new Reading(
            """
            ? Left
                left
                /set way 1
                /call Aside
                back
            ? Right
                right
                /set way 2
                deep
                /if way
                    deeper
            /if way 1
                one
            /else
                other
            /jump last
            never read
            *last
            end
            /end
            never read
            @scenario Aside
            aside
            """
        );
        reading.Engine.Choices.Select(choice);
        reading.Host.Run(0.1);
        List<string> read = [reading.Page];
        while (reading.Turn() is var page && reading.Engine.Player.IsPlaying)
            read.Add(page);
        Assert.Equal(pages, string.Join(' ', read));
    }

    [Theory]
    [InlineData(0.05, false)]
    [InlineData(0.25, false)]
    [InlineData(0.25, true)]
    public void Steady_taps_that_begin_before_the_choices_can_be_read_choose_after_a_pause_or_in_the_end(double first, bool isLate)
    {
        using var reading = new Reading("? Left\n    left\n? Right\n    right");
        void Tap(double pause)
        {
            reading.Host.Run(pause);
            reading.Host.Tap(reading.Engine.Choices.Object.GetInChildren<NovelButton>()!.Object);
        }
        foreach (double pause in (double[])[first, 0.3, 0.3])
            Tap(pause);
        Assert.Equal(2, reading.Engine.Choices.Offered.Count);
        Tap(isLate ? 0.4 : 0.7);
        reading.Host.Run(0.2);
        Assert.Empty(reading.Engine.Choices.Offered);
    }

    [Fact]
    public void Who_speaks_comes_in_and_the_longest_silent_gives_way_to_a_fourth()
    {
        using var reading = new Reading("/in Ann Ben Cho\nAnn: 1\nDan: 2\nBen 声: 3\n/out\n4");
        reading.Host.Run(1);
        Assert.Equal(("1", "Ben Cho Ann"), (reading.Page, reading.Shown));
        reading.Turn();
        Assert.Equal("Cho Ann Dan", reading.Shown);
        reading.Turn();
        Assert.Equal(("3", "Cho Ann Dan"), (reading.Page, reading.Shown));
        Assert.Equal(("4", ""), (reading.Turn(), reading.Shown));
    }

    [Fact]
    public void Pictures_come_move_and_go_with_their_scene()
    {
        using var reading = new Reading(
            """
            /scene harbour rain
            /sprite piece shard x=10 y=20
            /move piece 0.5 x=300
            Ann: 1
            /sprite off piece
            /particle off rain
            2
            /bg forest
            3
            /scene forest
            4
            """
        );
        reading.Host.Run(3);
        Assert.Equal(("1", "Bg Ann rain piece"), (reading.Page, reading.Shown));
        Assert.Equal(new Vector2(300, 0), reading.Engine.Layers.Find("piece")!.Place.AnchoredPosition);
        Assert.Equal(("2", "Bg Ann"), (reading.Turn(), reading.Shown));
        Assert.Equal(("3", "Bg Ann"), (reading.Turn(), reading.Shown));
        reading.Turn();
        reading.Host.Run(1);
        Assert.Equal(("4", "Bg"), (reading.Page, reading.Shown));
    }

    [Theory]
    [InlineData("/wait 2", 2)]
    [InlineData("/scene harbour\n/fadeout 1\n/fadein 1", 2.5)]
    [InlineData("/scene harbour fade=0\n/flash 1\n/shake 1", 0)]
    public void Effects_and_waits_take_their_time_and_a_skipping_reader_less(string row, double seconds)
    {
        foreach (bool isSkip in (bool[])[false, true])
        {
            using var reading = new Reading($"start\n{row}\nend");
            reading.Host.Tap(Vector2.Zero);
            reading.Host.Tap(Vector2.Zero);
            reading.Engine.Config.IsSkip = isSkip;
            double begin = Clock.Now;
            Assert.True(reading.Host.RunUntil(() => reading.Page == "end", 10));
            double passed = Clock.Now - begin;
            Assert.InRange(passed, isSkip ? 0 : seconds - 0.25, isSkip ? seconds * 0.3 + 0.25 : seconds + 0.25);
        }
    }

    [Fact]
    public void Sounds_are_played_through_the_game()
    {
        using var reading = new Reading(
            """
            /music day
            /se clock loop
            /ambience waves
            /voice call
            1
            Ann voice=0044: 2
            /se off clock
            /music off fade=2
            /scene forest
            3
            """
        );
        Assert.Equal("music day+day_loop, clock loop, waves, call", reading.TakeHeard());
        reading.Turn();
        Assert.Equal("ann_0044", reading.TakeHeard());
        reading.Turn();
        reading.Host.Run(1);
        Assert.Equal("loop off, music off 2, ambience off", reading.TakeHeard());
    }

    [Theory]
    [InlineData("/voice call\n1", "call")]
    [InlineData("/voice call\nAnn happy: ha", "ann_01")]
    [InlineData("Ann happy: ha", "ann_01")]
    [InlineData("Ann happy: ……！", "ann_01")]
    [InlineData("Ann happy: …………。", "")]
    [InlineData("Ann happy voice=off: ha", "")]
    [InlineData("Ann happy voice=0044: …………。", "ann_0044")]
    public void A_song_outlasts_a_page_without_a_voice_and_who_is_silent_is_not_heard(string rows, string heard)
    {
        using var reading = new Reading(rows);
        Assert.Equal(heard, reading.TakeHeard());
    }

    [Fact]
    public void Nobody_is_darkened_while_the_reader_skips()
    {
        string talk = string.Concat(Enumerable.Repeat("Ann: 1\nBen: 2\n", 20));
        using var reading = new Reading(talk);
        reading.Host.Run(1);
        reading.Turn();
        Assert.NotEmpty(Darkened());
        reading.Engine.Config.IsSkip = true;
        reading.Host.Run(0.4);
        for (int i = 0; i < 60; i++)
        {
            reading.Host.Step();
            Assert.Empty(Darkened());
        }

        IEnumerable<CanvasGroup> Darkened() =>
            reading.Engine.Layers.Object.GetAllInChildren<CanvasGroup>().Where(each => each.Tint != SkiaSharp.SKColors.White);
    }

    [Fact]
    public void The_game_hears_what_is_sent_and_answers_by_an_input()
    {
        using var reading = new Reading("1\n/send bell wait\n2");
        var sent = new List<string>();
        reading.Engine.MessageTarget = row => sent.Add(row.Arg1);
        reading.Turn();
        Assert.Equal(("bell", "1"), (Assert.Single(sent), reading.Page));
        reading.Engine.HasInput = true;
        reading.Host.Run(0.1);
        Assert.Equal("2", reading.Page);
    }

    [Fact]
    public void Auto_waits_for_the_voice_if_the_reader_wants()
    {
        using var reading = new Reading("Ann voice=0044: 1\n2\n3");
        {
            reading.Engine.Config.IsAuto = true;
            reading.Engine.Config.AutoSpeed = 1;
            reading.IsPlayingVoice = true;
        }
        reading.Host.Run(5);
        Assert.Equal("1", reading.Page);
        reading.Engine.Config.AutoWaitsForVoice = false;
        Assert.True(reading.Host.RunUntil(() => reading.Page == "2", 1));
    }

    [Fact]
    public void Auto_leaves_time_to_read_every_page()
    {
        using var reading = new Reading("1\n2\n3");
        reading.Engine.Config.IsAuto = true;
        Assert.True(reading.Host.RunUntil(() => reading.Page == "2", 5));
        reading.Host.Run(1.5);
        Assert.Equal("2", reading.Page);
    }
}
