namespace VEM.Rules.Battle;

/// <summary>The tap that starts a battle: a ring shrinks, and the nearer it is to size 1, the further ahead the team starts.</summary>
public static class TimingTap
{
    public const float StartScale = 4f;

    /// <summary>A player who has not tapped by then is judged here.</summary>
    public const float EndScale = 0.6f;
    public const float ShrinkSeconds = 1.3f;

    public static Timing Judge(float ringScale) =>
        ringScale switch
        {
            >= 0.93f and <= 1.07f => Timing.PREFECT,
            >= 0.78f and <= 1.24f => Timing.GOOD,
            _ => Timing.OK,
        };

    /// <summary>In cells.</summary>
    public static int RocketStartOffset(Timing timing) => Whole.Nearest([0, 3, 6, 10], (int)timing);
}
