namespace VEM.Events;

/// <summary>A normal stage of a stampede.</summary>
public sealed class StampedeEventListItemView : ListItemViewBase<StampedeEventListItemModel>
{
    static readonly string[] gradeNames = ["初級", "中級", "上級", "超級"];

    /// <summary>The easiest stage's first.</summary>
    [FromTemplate]
    SKColor[] gradeColors = [];

    [FromTemplate]
    Graphic panel = null!;

    [FromTemplate]
    SpriteView stagePanelSprite = null!;

    [FromTemplate]
    SpriteView bossSprite = null!;

    [FromTemplate]
    VEMTextLabel bossName = null!;

    [FromTemplate]
    VEMTextLabel stageName = null!;

    [FromTemplate]
    SceneObject lockIcon = null!;

    [FromTemplate]
    VEMTextLabel lockCondition = null!;

    [FromTemplate]
    VEMTextLabel highestScoreText = null!;

    [FromTemplate]
    SpriteView costIconSprite = null!;

    [FromTemplate]
    VEMTextLabel costStaminaText = null!;

    protected override void Draw(StampedeEventListItemModel row)
    {
        int grade = Math.Clamp(row.Grade, 0, gradeNames.Length - 1);
        stageName.SetText(gradeNames[grade]);
        panel.Color = gradeColors[grade];
        bossName.SetText(row.Stage.boss_name);
        lockIcon.SetActive(!row.IsUnLock);
        lockCondition.SetText(row.Stage.unlock_condition);
        highestScoreText.SetText($"{row.Stage.highest_score}");
        costStaminaText.SetText($"{row.Stage.cost_item_data.cost_count}");
        costIconSprite.UpdateRender(row.CostIconPath).Forget();
        stagePanelSprite.UpdateRender(row.StagePanelPath).Forget();
        bossSprite.UpdateRender(row.BossSpritePath).Forget();
    }
}
