namespace VEM.Story;

/// <summary>A chapter, an event's story or a character's, and its row.</summary>
/// <param name="storyId">The chapter's number, the event's quest or the unit; the row's touches carry it.</param>
public abstract class StoryModel(int storyId, string title, int notice, ScenarioDetailEntity[] episodes) : PlainListItemModel(storyId)
{
    public int StoryId => GetIdValue();
    public string Title => title;
    public bool IsNew => notice > 0;

    /// <summary>Null for one that is open.</summary>
    public virtual string? UnlockCondition => null;
    public virtual string UnitIconPath => "";
    public abstract string PicturePath { get; }
    public StoryDetailModel[] ScenarioList => scenarioList ??= StoryDetailModel.Rows(episodes, UnitIconPath);

    StoryDetailModel[]? scenarioList;

    public void SetScenarioList(ScenarioDetailEntity[] fresh) => scenarioList = StoryDetailModel.Rows(fresh, UnitIconPath);

    /// <summary>The episode with an id, or else the first.</summary>
    public StoryDetailModel? Episode(int advId) => Array.Find(ScenarioList, each => each.AdvId == advId) ?? ScenarioList.FirstOrDefault();
}
