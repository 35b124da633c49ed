namespace VEM.Quest;

/// <summary>A stage that the daily skip is going to run, and how often.</summary>
public sealed class DailySkipCheckListItemModel(DailySkipQuestDataEntity stage, int count) : PlainListItemModel(stage.stage_id)
{
    public int StageId => stage.stage_id;
    public string StageName => stage.stage_name;
    public int Count => count;
    public string? IconPath => SearchQuestPlates.IconOf((SearchQuestType)stage.quest_type, stage.quest_no);

    /// <summary>Whether the player has cleared the quest's last stage. If not, the row shows a note that better stages are left.</summary>
    public bool IsLatestStage => stage.is_clear_final_stage.IsSet();
}

[FromTemplate]
public sealed class DailySkipCheckListItemView : ListItemViewBase<DailySkipCheckListItemModel>
{
    SpriteView stageIcon = null!;
    VEMTextLabel stageName = null!;
    VEMTextLabel skipCount = null!;
    SceneObject notesIcon = null!;

    protected override void Draw(DailySkipCheckListItemModel row)
    {
        stageIcon.UpdateRender(row.IconPath).Forget();
        stageName.SetText(row.StageName);
        skipCount.SetText($"×{row.Count}");
        notesIcon.SetActive(!row.IsLatestStage);
    }
}
