namespace VEM.Tests.Widgets;

/// <summary>A test that presses widgets and records their events, with the time in milliseconds since the press.</summary>
public abstract class WidgetTestBase : ClientTestBase
{
    readonly List<string> log = [];
    double pressedAt;

    protected T Make<T>(string template, Vector2 position = default)
        where T : Component
    {
        T widget = Templates.Get(template)!.Instantiate<T>(Root);
        widget.Place.AnchoredPosition = position;
        Host.Step();
        return widget;
    }

    protected void Note<T>(string what, Observable<T> events) =>
        events.Subscribe(_ => log.Add($"{what} {Math.Round((Host.Loop.RealTime.Now - pressedAt) * 1000)}"));

    protected void Press(Component widget, int finger = 1) => Report(TouchPhase.Down, widget, finger);

    protected void Release(Component widget, int finger = 1) => Report(TouchPhase.Up, widget, finger);

    void Report(TouchPhase phase, Component widget, int finger)
    {
        Host.Loop.Input.Report(finger, phase, widget.Place.ToWorld(widget.Place.Rect.Center));
        if (phase == TouchPhase.Down)
            pressedAt = Host.Loop.RealTime.Now + Host.FrameTime;
        Host.Step();
    }

    /// <summary>Holds a widget, releases it, and waits for all events that can still come.</summary>
    protected void Hold(Component widget, double seconds)
    {
        Press(widget);
        Host.Run(seconds - Host.FrameTime);
        Release(widget);
        Host.Run(1);
    }

    /// <summary>Returns the events since the last call.</summary>
    protected string Told()
    {
        string told = string.Join(", ", log);
        log.Clear();
        return told;
    }
}
