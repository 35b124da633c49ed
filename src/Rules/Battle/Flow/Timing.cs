namespace VEM.Rules.Battle;

/// <summary>The rating of the tap that starts a battle.</summary>
public enum Timing
{
    /// <summary>No tap, as in a battle that starts without one.</summary>
    NG,
    OK,
    GOOD,
    PREFECT,
}
