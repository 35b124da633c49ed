using Xunit.Abstractions;

namespace VEM.Tests;

/// <summary>Taps anywhere on the home screen and its popups. Whatever happens, the screen must answer afterwards.</summary>
public class HomeWalkTests(ITestOutputHelper output)
{
    const int Taps = 5000;
    const int TapsBetweenChecks = 50;

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        int seed = int.TryParse(Environment.GetEnvironmentVariable("WALK_SEED"), out int given) ? given : Environment.TickCount;
        int taps = int.TryParse(Environment.GetEnvironmentVariable("WALK_TAPS"), out given) ? given : Taps;
        output.WriteLine($"WALK_SEED={seed}");
        var random = new Random(seed);
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        for (int i = 1; i <= taps; i++)
        {
            Touch(play.Host, random);
            if (play.Screen != Presenter.Home)
                ComeBack(play);
            if (i % TapsBetweenChecks == 0)
                Check(play, i);
        }
    }

    static void Touch(VirtualHost host, Random random)
    {
        Vector2 Anywhere() => new(random.Next(-640, 640), random.Next(-360, 360));
        switch (random.Next(20))
        {
            case 0:
                host.Loop.Input.ReportBack();
                break;
            case 1:
                host.Drag(Anywhere(), Anywhere());
                break;
            default:
                host.Tap(Anywhere());
                break;
        }
        host.Run(random.Next(4) * 0.15);
    }

    /// <summary>The title, where the walk may lead, has popups of its own.</summary>
    static void ComeBack(PlayHost play)
    {
        play.Settle();
        PopupController.RemoveAll();
        play.GoTo(Presenter.Home);
    }

    /// <summary>Closes whatever is open, as a player can, and opens the menu.</summary>
    static void Check(PlayHost play, int taps)
    {
        try
        {
            play.Settle();
            // A report is handed over in several steps.
            play.Host.Run(4);
            if (play.Screen != Presenter.Home)
                ComeBack(play);
            for (int i = 0; i < 20 && PopupController.GetPopupLength() > 0; i++)
                Close(play);
            play.Host.Run(2);
            // The platform's drawer lies over everything while it is open.
            if (play.Sees("hideButton"))
                play.Tap("hideButton");
            play.Tap("homeBtns");
            play.WaitFor("メニュー");
            play.Back();
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"After {taps} taps the screen is dead: {play.Describe()}", error);
        }
    }

    static void Close(PlayHost play)
    {
        play.Back();
        // Guides close after their last page, and a questionnaire asks first.
        if (play.Sees("アンケートを中断してホームに戻ります。"))
            play.Tap(TextManager.GetText(TextType.CONFIRM));
        else if (play.Find<PopupSubTutorialView>() is not null && play.Sees("RightArrow"))
            play.Tap("RightArrow");
    }
}
