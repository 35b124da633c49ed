using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The timed tap that determines the team's head start: "ready", a shrinking ring, and "go".</summary>
[FromTemplate]
public sealed class ZORBattleQTE : BattleView
{
    const int ReadyVoice = 87;
    const int GoVoice = 88;
    const int PerfectVoice = 5;
    const float ShrinkSpeed = (TimingTap.StartScale - TimingTap.EndScale) / TimingTap.ShrinkSeconds;

    TimelinePlayer readyDirector = null!;
    TimelinePlayer goDirector = null!;
    PressTrigger button = null!;
    SceneObject gauge = null!;

    /// <summary>The words for the player's timing, from OK to PERFECT.</summary>
    SceneObject[] judgements = [];

    readonly EarlyTapGuard guard = new();
    Action<Timing>? endAction;
    IDisposable? normalSpeed;

    public float RingScale { get; private set; }
    public bool IsMoving => endAction is not null;

    /// <summary>The size at which the ring stops in a lesson; null if there is no lesson.</summary>
    public float? HoldsAt { get; set; }

    protected override void Awake() =>
        button.Down += _ =>
        {
            // Whoever still taps where she has started the fight would spend her only try before she has seen the ring.
            if (IsMoving && Clock.Scale > 0 && (HoldsAt is null || RingScale == 1) && guard.CanHaveRead)
                End(TimingTap.Judge(RingScale));
        };

    public void Play(Action<Timing> onJudged)
    {
        guard.Begin();
        (endAction, RingScale) = (onJudged, TimingTap.StartScale);
        normalSpeed = Screen.Config.Force(1, Gone);
        readyDirector.Object.SetActive(true);
        Shout(ReadyVoice);
    }

    protected override void Update()
    {
        if (!IsMoving)
            return;
        RingScale = Math.Max(RingScale - ShrinkSpeed * Clock.Delta, HoldsAt ?? TimingTap.EndScale);
        gauge.Place.LocalScale = new Vector3(RingScale, RingScale, 1);
        if (RingScale <= TimingTap.EndScale)
            End(Timing.OK);
    }

    void End(Timing timing)
    {
        Action<Timing> onJudged = endAction!;
        endAction = null;
        readyDirector.Object.SetActive(false);
        judgements[timing - Timing.OK].SetActive(true);
        goDirector.Object.SetActive(true);
        After(goDirector.Length, () => goDirector.Object.SetActive(false));
        BattleSe.Play(SoundData.BattleSe.QTEOk + (timing - Timing.OK));
        Shout(GoVoice);
        if (timing == Timing.PREFECT)
            BattleSounds.Say(Fight.Player.Units[Chance.Random.Next(Fight.Player.Units.Count)], PerfectVoice);
        normalSpeed?.Dispose();
        onJudged(timing);
    }

    void Shout(int line) => Fight.Player.Units.ForEach(note => BattleSounds.Say(note, line));
}
