namespace VEM.Quest;

/// <summary>A stage that the daily skip can run.</summary>
public sealed class DailySkipQuestListItemModel(DailySkipQuestDataEntity stage, int challengeCount)
{
    public DailySkipQuestDataEntity Stage => stage;
    public int ChallengeCount => challengeCount;
    public bool IsSelect { get; set; }

    /// <summary>
    /// Whether the stage's quest is for one attribute. There is such a quest for each attribute, and the player chooses one of them.
    /// </summary>
    public bool IsAttribute => stage.quest_type == (int)SearchQuestType.Limit;
    public bool IsCleared => stage.clear_stage_count > 0;
    public bool CanRun => IsCleared && challengeCount > 0;
}

/// <summary>The card of a stage in the settings of the daily skip.</summary>
[FromTemplate]
public sealed class DailySkipQuestListItemView : Component
{
    CustomEventView customEvent = null!;
    SpriteView stageIcon = null!;
    VEMTextLabel stageName = null!;
    VEMTextLabel clearCount = null!;
    VEMTextLabel challengeNum = null!;
    SceneObject lockPanel = null!;
    SceneObject selectCursor = null!;

    DailySkipQuestListItemModel row = null!;

    /// <summary>Raised when the card is tapped. Only the cards of single attributes in which a stage is cleared can be tapped.</summary>
    public Observable<DailySkipQuestListItemModel> OnClickIcon => customEvent.OnClick.Select(_ => row);

    public void UpdateView(DailySkipQuestListItemModel model)
    {
        row = model;
        if (row is { IsAttribute: true, IsCleared: true })
            customEvent.Initialize(CustomeEventType.Click);
        stageIcon.UpdateRender(SearchQuestPlates.IconOf((SearchQuestType)row.Stage.quest_type, row.Stage.quest_no)).Forget();
        stageName.SetText(row.Stage.stage_name);
        clearCount.SetText($"クリア {row.Stage.clear_stage_count}/{row.Stage.all_stage_count}");
        challengeNum.SetTextOrHide(row.IsAttribute ? "" : $"×{row.ChallengeCount}");
        lockPanel.SetActive(!row.CanRun);
    }

    public void UpdateSelectCursor() => selectCursor.SetActive(row.IsSelect && (row.CanRun || row.IsAttribute));
}
