namespace VEM.Server;

/// <summary>A series of stages that are unlocked one after the other.</summary>
/// <param name="Stages">In the order of play.</param>
/// <param name="After">The number of the stage that must be cleared first; 0 for none.</param>
public sealed record EventTab(string Name, EventStage[] Stages, int After = 0);
