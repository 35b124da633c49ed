namespace VEM.Widgets;

/// <summary>
/// Ignores clicks that come too soon after new buttons have appeared, because they were meant for what was there before. A player who
/// clicks steadily in the same place is ignored until the next pause, so that nobody answers a question without having read it.
/// </summary>
/// <remarks>What counts is when the player has pressed the pointer. The click itself comes later, on a slow machine much later.</remarks>
public sealed class EarlyTapGuard
{
    /// <summary>The time that it takes to notice new buttons.</summary>
    const double SecondsToSee = 0.45;

    /// <summary>
    /// The time in which a window opens. Whoever has asked for it, and presses a button later in another place than before, has aimed at it.
    /// In the same place, this is also true of what else is in the window, if she has paused before.
    /// </summary>
    const double SecondsToAim = 0.15;

    /// <summary>The longest time between a click and the preparation of the buttons that it has asked for.</summary>
    const double SecondsToAnswer = 1;

    /// <summary>The time after which even a player who clicks steadily in one place has noticed and read what is new.</summary>
    public const double SecondsToStop = 1.5;

    double begun = double.NegativeInfinity;

    /// <summary>The press that has opened the new buttons, or else the last press before they appeared; null until then.</summary>
    PointerPress? before;

    /// <summary>The press that becomes <see cref="before"/> when the buttons appear; null if no click has asked for them.</summary>
    PointerPress? opener;

    /// <summary>Whether the player has asked for the buttons, and so expects them.</summary>
    bool isExpected;

    static PointerInput Input => GameLoop.Current.Input;

    /// <summary>The press of the current click.</summary>
    static PointerPress Press => Input.CurrentPress;

    /// <summary>Whether the current click is in the same place as the last one before the buttons appeared.</summary>
    bool IsInPlace => Press.IsInPlaceOf(before);

    /// <summary>
    /// Whether the player has been clicking in one place without a pause since before the buttons could be noticed. Clicks that have missed
    /// the buttons, because these were still moving, count too. Whoever has asked for the buttons, and clicks elsewhere while they load,
    /// already aims at them.
    /// </summary>
    bool IsSteady => IsInPlace ? Press.SeriesStart - begun < SecondsToSee : Press.SeriesStart <= before?.Time;

    /// <summary>
    /// Whether the window had been visible long enough to be noticed when the player began to click there. Whoever has been clicking since
    /// before needs longer, but counts in the end: otherwise an impatient player could never close a window by clicking beside it.
    /// </summary>
    public bool IsSeen => Press.SeriesStart - begun >= SecondsToSee || Press.Time - begun >= SecondsToStop;

    /// <summary>
    /// Whether the current press is in the place of the last click before the window appeared, and its series began before the player can have
    /// noticed the window. Then it isn't meant for what lies there now. Steady presses count in the end: otherwise an impatient player's "+"
    /// would never work.
    /// </summary>
    public bool IsForBefore =>
        IsInPlace && Press.SeriesStart - begun < (isExpected ? SecondsToAim : SecondsToSee) && Press.Time - begun < SecondsToStop;

    /// <summary>Whether the player has been clicking in one place since before the buttons appeared, and that was only a moment ago.</summary>
    public bool IsContinued => Press.IsInSeriesOf(before) && Press.Time - begun < SecondsToStop;

    /// <summary>
    /// Notes the click that opens the new buttons. Call it before the buttons load, because the player may click again meanwhile.
    /// </summary>
    public void Prepare()
    {
        isExpected = Clock.RealNow - Input.LastPress.Time < SecondsToAnswer;
        opener = isExpected ? Input.LastPress : null;
    }

    /// <summary>Starts the waiting time. Call it when the buttons appear.</summary>
    public void Begin()
    {
        // The player sees the buttons when this frame has been drawn. That takes about as long as the last frame.
        begun = Clock.RealNow + Clock.RealDelta;
        (before, opener) = (opener ?? Input.LastPress, null);
    }

    /// <summary>Returns whether the waiting time is over, so that the current click counts.</summary>
    public bool IsOver() => !IsSteady && Press.Time - begun >= (isExpected && !IsInPlace ? SecondsToAim : SecondsToSee);

    /// <summary>
    /// Returns whether the current click is the second half of a double click that began before the buttons appeared. Buttons that only
    /// close a popup ignore just these clicks, and accept all others.
    /// </summary>
    public bool IsDoubleClick() => Press.PauseAfter(before) < PointerPress.DoubleClick;
}
