namespace VEM.Events;

public sealed class QuestCampListItemView : ListItemViewBase<QuestCampSubListItemModel>
{
    [FromTemplate]
    SpriteView panelSprite = null!;

    [FromTemplate]
    SpriteView stagePanelSprite = null!;

    [FromTemplate]
    SpriteView bossSprite = null!;

    [FromTemplate]
    SpriteView stageName = null!;

    [FromTemplate]
    VEMTextLabel bossName = null!;

    [FromTemplate]
    VEMTextLabel limitText = null!;

    [FromTemplate]
    Slider bossGauge = null!;

    [FromTemplate]
    VEMTextLabel hpText = null!;

    [FromTemplate]
    AttributeIcon attribute = null!;

    [FromTemplate]
    SceneObject lockIcon = null!;

    [FromTemplate]
    VEMTextLabel lockCondition = null!;

    [FromTemplate]
    SceneObject skipIcon = null!;

    protected override void Draw(QuestCampSubListItemModel row)
    {
        CampStageEntity stage = row.Stage;
        bossName.SetText(stage.boss_name);
        limitText.SetTextWithPlate(stage.limit_time_text);
        bossGauge.Value = (float)stage.hp / Math.Max(1, stage.max_hp);
        hpText.SetText($"{stage.hp:#,0} / {stage.max_hp:#,0}");
        attribute.Object.SetActive(stage.attr_type > 0);
        attribute.Initialize((UnitAttribute)stage.attr_type);
        lockIcon.SetActive(!row.IsUnLock);
        lockCondition.SetText(stage.unlock_condition);
        skipIcon.SetActive(row.IsSkip);
        stageName.UpdateRender(row.StageNameSpritePath).Forget();
        panelSprite.UpdateRender(row.PanelSpritePath).Forget();
        stagePanelSprite.UpdateRender(row.StageSpritePath).Forget();
        bossSprite.UpdateRender(row.BossSpritePath).Forget();
    }
}
