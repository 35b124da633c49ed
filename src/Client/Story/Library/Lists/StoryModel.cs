namespace VEM.Story;

/// <summary>A story and its row in the list: a chapter of the main story, or the story of an event or a character.</summary>
/// <param name="storyId">
/// The number of the chapter, the id of the event's quest, or the id of the character. It is also the id of the row.
/// </param>
public abstract class StoryModel(int storyId, string title, int notice, ScenarioDetailEntity[] episodes) : PlainListItemModel(storyId)
{
    public int StoryId => GetIdValue();
    public string Title => title;
    public bool IsNew => notice > 0;

    /// <summary>The condition that unlocks the story; null if it is unlocked.</summary>
    public virtual string? UnlockCondition => null;
    public virtual string UnitIconPath => "";
    public abstract string PicturePath { get; }
    public StoryDetailModel[] ScenarioList => scenarioList ??= StoryDetailModel.Rows(episodes, UnitIconPath);

    StoryDetailModel[]? scenarioList;

    public void SetScenarioList(ScenarioDetailEntity[] fresh) => scenarioList = StoryDetailModel.Rows(fresh, UnitIconPath);

    /// <summary>Returns the episode with this id, or the first one if there is none.</summary>
    public StoryDetailModel? Episode(int advId) => Array.Find(ScenarioList, each => each.AdvId == advId) ?? ScenarioList.FirstOrDefault();
}
