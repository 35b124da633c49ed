namespace VEM.Rules.Battle;

/// <summary>The judgement of the tap that starts a battle.</summary>
public enum Timing
{
    /// <summary>There was no tap to judge, as in a battle that starts without one.</summary>
    NG,
    OK,
    GOOD,
    PREFECT,
}
