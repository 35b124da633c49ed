namespace VEM.Server;

/// <summary>The progress of a run of the world raid. The numbers are the protocol's <c>boss_progress_status</c>.</summary>
public enum RaidStep
{
    FirstBosses = 10,

    /// <summary>The last boss is released, and the others have been revived.</summary>
    LastBoss = 20,
    LastBossFallen = 90,
    SecondLap = 99,
}
