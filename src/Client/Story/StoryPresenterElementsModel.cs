namespace VEM.Story;

public enum StoryModeType
{
    None,
    Main,
    Event,
    Unit,
    MainPartSelect,
}

/// <summary>Opens the story screen on one scenario, such as the one whose battle has just been fought.</summary>
public sealed record StoryPresenterElementsModel(StoryModeType StoryMode, int StoryId, int ScenarioId) : IPresenterElementsModel
{
    public int PartNum { get; init; }
    public bool IsSideStory { get; init; }

    /// <summary>The scenario's battle was won, or passed over.</summary>
    public bool IsClear { get; init; }
}
