namespace VEM.Rules.Battle;

/// <summary>The tap that starts a battle. A ring shrinks, and the closer its size is to 1, the further ahead the team starts.</summary>
public static class TimingTap
{
    public const float StartScale = 4f;

    /// <summary>If the player hasn't tapped at this size, the tap is rated here.</summary>
    public const float EndScale = 0.6f;
    public const float ShrinkSeconds = 1.3f;

    public static Timing Judge(float ringScale) =>
        ringScale switch
        {
            >= 0.93f and <= 1.07f => Timing.PREFECT,
            >= 0.78f and <= 1.24f => Timing.GOOD,
            _ => Timing.OK,
        };

    /// <summary>How many cells ahead the team starts.</summary>
    public static int RocketStartOffset(Timing timing) => IntegerMath.Nearest([0, 3, 6, 10], (int)timing);
}
