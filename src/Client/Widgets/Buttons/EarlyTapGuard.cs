namespace VEM.Widgets;

/// <summary>
/// Tells which clicks come too soon after new buttons have appeared, because they were meant for what was there before. The more an early
/// click can do, the longer the player waits: see <see cref="IsForBefore"/>, <see cref="CanHaveRead"/> and <see cref="HasPaused"/>.
/// </summary>
/// <remarks>What counts is when the player has pressed the pointer. The click itself comes later, on a slow machine much later.</remarks>
public sealed class EarlyTapGuard
{
    /// <summary>The time that it takes to notice new buttons.</summary>
    const double SecondsToSee = 0.45;

    /// <summary>
    /// The time in which a window opens. Whoever has asked for it, and presses a button later in another place than before, has aimed at it.
    /// </summary>
    const double SecondsToAim = 0.15;

    /// <summary>The longest time between a click and the preparation of the buttons that it has asked for.</summary>
    const double SecondsToAnswer = 1;

    /// <summary>The time that it takes to react to something new. It is shorter than a pause between steady clicks.</summary>
    const double SecondsToReact = 0.2;

    /// <summary>The time after which even a player who clicks steadily has noticed what is new.</summary>
    const double SecondsToNotice = 0.8;

    /// <summary>The time after which even a player who clicks as fast as she can means what is there now.</summary>
    const double SecondsToStop = 1.5;

    double begun = double.NegativeInfinity;

    /// <summary>The press that has opened the new buttons, or else the last press before they appeared; null until then.</summary>
    PointerPress? before;

    /// <summary>The press that becomes <see cref="before"/> when the buttons appear; null if no click has asked for them.</summary>
    PointerPress? opener;

    /// <summary>Whether the player has asked for the buttons, and so expects them.</summary>
    bool isExpected;

    /// <summary>The time that it takes to read what is new.</summary>
    public double SecondsToRead { get; set; } = 1.3;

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
    /// Whether the current click is in the same place as those before, and comes before the player can have reacted, or as fast as the second
    /// half of a double click. All others count for what does no harm, such as opening a list.
    /// </summary>
    public bool IsForBefore =>
        IsInPlace && Press.SeriesStart - begun < SecondsToReact && Press.Time - begun < (Press.IsDouble ? SecondsToStop : SecondsToReact);

    /// <summary>
    /// Whether the player goes on clicking in the same place, before she can have noticed what is new there. Use it for what leads her away from
    /// something that she has just asked for.
    /// </summary>
    public bool IsContinued => IsForBefore || (IsInPlace && !IsNoticed);

    /// <summary>
    /// Whether the player could notice what is new before she began to click, or has had the time to read it. Use it for what only leaves
    /// something that is shown once: even steady clicks count in the end.
    /// </summary>
    public bool CanHaveRead => Press.SeriesStart - begun >= SecondsToSee || IsRead;

    /// <summary>Whether the player has had the time to notice what is new, even if she clicks steadily.</summary>
    public bool IsNoticed => Press.SeriesStart - begun >= SecondsToSee || Press.Time - begun >= SecondsToNotice;

    /// <summary>Whether the player has had the time to read what is new.</summary>
    public bool IsRead => Press.Time - begun >= SecondsToRead;

    /// <summary>
    /// Whether the player has paused, or aimed elsewhere, since she asked for the buttons, and since she pressed a popup that covered them. Use
    /// it for what buys, spends or starts something.
    /// </summary>
    public bool HasPaused => HasAimed && !PopupController.IsStillBeside;

    /// <summary>
    /// Whether the player has paused, or aimed elsewhere, as for <see cref="HasPaused"/>. But if she has just closed a popup by pressing
    /// beside it, she needs no pause, because she has seen what is there. Use it for what only shows something, such as the details of a
    /// reward.
    /// </summary>
    public bool HasAimed =>
        !IsSteady && !PopupController.IsStillPressing && Press.Time - begun >= (isExpected && !IsInPlace ? SecondsToAim : SecondsToSee);

    /// <summary>
    /// Notes the click that opens the new buttons. Call it before the buttons load, because the player may click again meanwhile.
    /// </summary>
    /// <param name="asking">The press of that click; null for the current one.</param>
    public void Prepare(PointerPress? asking = null)
    {
        asking ??= Press;
        opener = Clock.RealNow - asking.Time < SecondsToAnswer ? asking : null;
    }

    /// <summary>Starts the waiting time. Call it when the buttons appear.</summary>
    public void Begin()
    {
        // The player sees the buttons when this frame has been drawn. That takes about as long as the last frame.
        begun = Clock.RealNow + Clock.RealDelta;
        isExpected = opener is not null;
        (before, opener) = (opener ?? Input.LastPress, null);
    }
}
