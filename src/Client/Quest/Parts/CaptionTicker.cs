namespace VEM.Quest;

/// <summary>
/// Shows the names of campaigns in turn, on every <see cref="CaptionView"/> among its children. A single name stays visible without fading.
/// </summary>
public sealed class CaptionTicker : Component
{
    const float FadeTime = 0.5f;

    IReadOnlyList<string> captions = [];
    double time;

    /// <summary>Seconds from one caption to the next.</summary>
    public float Period { get; set; } = 3;

    /// <summary>The caption to show now; "" for none.</summary>
    public string Text => captions.Count == 0 ? "" : captions[(int)(time / Period) % captions.Count];
    public float Alpha => captions.Count < 2 ? 1 : (float)Math.Min(1, Math.Min(time % Period, Period - time % Period) / FadeTime);

    public void Show(IReadOnlyList<string> texts)
    {
        if (!texts.SequenceEqual(captions))
            (captions, time) = (texts, 0);
    }

    protected override void Update() => time += Clock.RealDelta;
}
