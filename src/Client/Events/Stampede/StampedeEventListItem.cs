namespace VEM.Events;

/// <summary>A normal stage of a stampede.</summary>
public sealed class StampedeEventListItemView : EventStageRowView<StampedeEventListItemModel>
{
    static readonly string[] gradeNames = ["初級", "中級", "上級", "超級"];

    /// <summary>The easiest stage's first.</summary>
    [FromTemplate]
    SKColor[] gradeColors = [];

    [FromTemplate]
    Graphic panel = null!;

    [FromTemplate]
    VEMTextLabel stageName = null!;

    [FromTemplate]
    SpriteView costIconSprite = null!;

    [FromTemplate]
    VEMTextLabel costStaminaText = null!;

    protected override void Draw(StampedeEventListItemModel row)
    {
        int grade = Math.Clamp(row.Grade, 0, gradeNames.Length - 1);
        stageName.SetText(gradeNames[grade]);
        panel.Color = gradeColors[grade];
        costStaminaText.SetText($"{row.Stage.cost_item_data.cost_count}");
        costIconSprite.UpdateRender(row.CostIconPath).Forget();
        ShowLock(row.IsUnLock, row.Stage.unlock_condition);
        ShowBoss(row.Stage.boss_name, row.BossSpritePath, row.StagePanelPath, row.Stage.highest_score);
    }
}
