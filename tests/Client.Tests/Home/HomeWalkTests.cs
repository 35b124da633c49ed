using Xunit.Abstractions;

namespace VEM.Tests;

/// <summary>Taps anywhere on the home screen and its popups. Whatever happens, the screen must answer afterwards.</summary>
public class HomeWalkTests(ITestOutputHelper output)
{
    const int Taps = 400;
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

    static void Check(PlayHost play, int taps)
    {
        try
        {
            play.Settle();
            if (play.Screen != Presenter.Home)
                play.GoTo(Presenter.Home);
            for (int i = 0; i < 10 && PopupController.GetPopupLength() > 0; i++)
                play.Back();
            // Whoever speaks is heard out, and the reporter has stepped back.
            play.Host.Run(8);
            play.Settle();
            while (PopupController.GetPopupLength() > 0)
                play.Back();
            play.Host.Run(2);
            play.Tap("homeBtns");
            play.WaitFor("メニュー");
            play.Back();
        }
        catch (Exception error)
        {
            play.Host.Save("/dev/shm/homemenu/dead.png");
            throw new InvalidOperationException($"After {taps} taps the screen is dead: {play.Describe()}", error);
        }
    }
}
