namespace VEM.Events;

[FromTemplate]
public sealed class QuestCampListItemView : ListItemViewBase<QuestCampSubListItemModel>
{
    SpriteView panelSprite = null!;
    SpriteView stagePanelSprite = null!;
    SpriteView bossSprite = null!;
    SpriteView stageName = null!;
    VEMTextLabel bossName = null!;
    VEMTextLabel limitText = null!;
    Slider bossGauge = null!;
    VEMTextLabel hpText = null!;
    AttributeIcon attribute = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockCondition = null!;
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
