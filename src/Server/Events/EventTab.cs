namespace VEM.Server;

/// <summary>Stages that open one after the other.</summary>
/// <param name="Stages">The first one first.</param>
/// <param name="After">The number of the stage whose clear opens it; 0 for one that is open.</param>
public sealed record EventTab(string Name, EventStage[] Stages, int After = 0);
