namespace VEM.Story;

public enum StoryModeType
{
    None,
    Main,
    Event,
    Unit,
    MainPartSelect,
}

/// <summary>
/// The parameters with which the library opens. They can name a story and an episode, such as the one whose battle has just been fought.
/// </summary>
public sealed record StoryPresenterElementsModel(StoryModeType StoryMode, int StoryId, int ScenarioId) : IPresenterElementsModel
{
    public int PartNum { get; init; }
    public bool IsSideStory { get; init; }

    /// <summary>Whether the battle of the episode was won or skipped.</summary>
    public bool IsClear { get; init; }
}
