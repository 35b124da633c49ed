namespace VEM.Novel;

/// <summary>Shows a page letter by letter, with the name of the speaker.</summary>
[FromTemplate]
public sealed class TextWindow : Component
{
    const float FadeTime = 0.18f;

    CanvasGroup group = null!;

    /// <summary>The part that the reader's setting for transparency affects.</summary>
    CanvasGroup ground = null!;

    Label text = null!;
    SceneObject namePlate = null!;
    Graphic nameColor = null!;
    Label speaker = null!;

    /// <summary>Shown when the page is complete.</summary>
    SceneObject nextMark = null!;

    Glide alpha = new(0);
    float typed;
    int length;

    public bool IsTyping => typed < length;

    /// <summary>Seconds since the page was complete.</summary>
    internal float Rested { get; private set; }

    internal bool IsOpen
    {
        get => alpha.Aim > 0;
        set => alpha.To(value ? 1 : 0, FadeTime);
    }

    internal void Show(Page page)
    {
        text.Text = page.Text;
        speaker.Text = page.Name;
        nameColor.Color = page.Color;
        namePlate.SetActive(page.Name is not "");
        typed = 0;
        length = text.GlyphCount;
        Rested = 0;
        IsOpen = true;
    }

    internal void Finish() => typed = length;

    internal void Clear()
    {
        Show(new Page("", default, "", ""));
        alpha = new(0);
        group.Alpha = 0;
    }

    /// <summary>Advances by the time of one frame.</summary>
    internal void Advance(ScenarioConfig config)
    {
        if (!IsTyping)
            Rested += Clock.Delta;
        typed = config.LetterTime > 0 ? typed + Clock.Delta / config.LetterTime : length;
        text.VisibleLength = IsTyping ? (int)typed : -1;
        nextMark.SetActive(!IsTyping);
        ground.Alpha = 1 - config.WindowTransparency;
        group.Alpha = alpha.Advance();
    }
}
