namespace VEM.Team;

/// <summary>A line of text that scrolls if it is too long: it waits, moves to its end, waits, and begins again.</summary>
[FromTemplate]
public sealed class TeamTopTextScroll : Component
{
    const float Wait = 3;
    const float UnitsPerSecond = 40;

    float time;
    float overhang;

    VEMTextLabel line = null!;

    public void SetText(string text)
    {
        line.SetText(text);
        (time, overhang) = (0, Math.Max(0, line.GetPreferredWidth() - Place.Rect.Width));
        Move(0);
    }

    protected override void Update()
    {
        if (overhang == 0)
            return;
        time = (time + TouchClock.Delta) % (Wait + overhang / UnitsPerSecond + Wait);
        Move(Math.Clamp((time - Wait) * UnitsPerSecond, 0, overhang));
    }

    void Move(float offset) => line.Place.LocalPosition = line.Place.LocalPosition with { X = Place.Rect.Left - offset };
}
