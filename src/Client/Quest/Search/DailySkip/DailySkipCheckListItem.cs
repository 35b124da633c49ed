namespace VEM.Quest;

public sealed class DailySkipCheckListItemView : ListItemViewBase<DailySkipCheckListItemModel>
{
    [FromTemplate]
    SpriteView stageIcon = null!;

    [FromTemplate]
    VEMTextLabel stageName = null!;

    [FromTemplate]
    VEMTextLabel skipCount = null!;

    [FromTemplate]
    SceneObject notesIcon = null!;

    protected override void Draw(DailySkipCheckListItemModel row)
    {
        stageIcon.UpdateRender(row.IconPath).Forget();
        stageName.SetText(row.StageName);
        skipCount.SetText($"×{row.Count}");
        notesIcon.SetActive(!row.IsLatestStage);
    }
}
