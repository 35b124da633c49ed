namespace VEM.Quest;

/// <summary>The card of a stage in the all-skip's setting.</summary>
public sealed class DailySkipQuestListItemView : Component
{
    [FromTemplate]
    CustomEventView customEvent = null!;

    [FromTemplate]
    SpriteView stageIcon = null!;

    [FromTemplate]
    VEMTextLabel stageName = null!;

    [FromTemplate]
    VEMTextLabel clearCount = null!;

    [FromTemplate]
    VEMTextLabel challengeNum = null!;

    [FromTemplate]
    SceneObject lockPanel = null!;

    [FromTemplate]
    SceneObject selectCursor = null!;

    DailySkipQuestListItemModel row = null!;

    /// <summary>Only of an attribute with a cleared stage.</summary>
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
