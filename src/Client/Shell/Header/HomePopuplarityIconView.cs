namespace VEM.Header;

/// <summary>The icon of the popularity vote in the header: a picture for each phase, and the remaining time.</summary>
[FromTemplate]
public class HomePopuplarityIconView : Component
{
    /// <summary>The speed of the rotation, in degrees per second.</summary>
    const float rotationSpeed = 70;

    SpriteView icon = null!;

    /// <summary>One picture for each phase.</summary>
    [FromTemplate]
    Sprite?[] sprites = null!;

    SceneObject isBadge = null!;
    VEMTextLabel counterText = null!;
    SceneObject limitRoot = null!;
    SceneObject btnEffect = null!;

    Countdown counter;
    bool isCounter;

    /// <summary>Called once when the countdown ends.</summary>
    public Action? CounterEndAction { get; private set; }

    public void SetCounterEndAction(Action? action) => CounterEndAction = action;

    public void UpdateShow(bool show) => Object.SetActive(show);

    public void UpdatePhase(int phase)
    {
        icon.SetSprite((uint)phase < (uint)sprites.Length ? sprites[phase] : null);
        btnEffect.SetActive(phase == (int)HomePopuplarityIconPhase.Open);
    }

    public void UpdateBadge(bool badge) => isBadge.SetActive(badge);

    /// <summary>Shows the remaining time: as a countdown if the text contains a time such as "1:30:00", otherwise as a text.</summary>
    public void UpdateCount(string? limit)
    {
        if (limit is null)
            return;
        string text = limit.Replace("あと", "");
        int seconds = TimeStringToInt(text);
        if (isCounter)
            counter = new Countdown(counterText) { Left = seconds };
        else
            counterText.SetText(text);
        limitRoot.SetActive(limit.Length > 0);
    }

    /// <returns>The remaining seconds; -1 if the text is no countdown.</returns>
    public int TimeStringToInt(string text)
    {
        isCounter = text.Count(':'.Equals) >= 2;
        return isCounter ? Countdown.Seconds(text) : -1;
    }

    protected override void Update()
    {
        RotationEffect();
        if (!isCounter)
            return;
        counter.Tick(Clock.Passed);
        if (counter.Left >= 1)
            return;
        isCounter = false;
        CounterEndAction?.Invoke();
        UpdatePhase((int)HomePopuplarityIconPhase.Counting);
        UpdateBadge(false);
        UpdateCount("");
    }

    public void RotationEffect() => btnEffect.Place.Rotation += rotationSpeed * Clock.Delta;
}
