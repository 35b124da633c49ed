namespace VEM.Server;

/// <summary>How far a run of the world raid has come. The numbers are the wire's <c>boss_progress_status</c>.</summary>
public enum RaidStep
{
    FirstBosses = 10,

    /// <summary>The last boss is released, and the others stand again.</summary>
    LastBoss = 20,
    LastBossFallen = 90,
    SecondLap = 99,
}
