namespace VEM.Events;

[FromTemplate]
public sealed class WorldRaidEventStageDetailListItemView : ListItemViewBase<PopupWorldRaidEventStageDetailSubListItemModel>
{
    SpriteView stageBg = null!;
    SpriteView bossIcon = null!;
    AttributeView attributeView = null!;
    VEMTextLabel bossNameText = null!;
    VEMTextLabel bossHpText = null!;
    Slider bossHpGauge = null!;

    /// <summary>The names of the difficulties, the hardest first. One of them is shown.</summary>
    SceneObject[] stageNameList = [];

    SceneObject lockIcon = null!;
    SceneObject skipStamp = null!;

    protected override void Draw(PopupWorldRaidEventStageDetailSubListItemModel row)
    {
        WorldRaidEventStageListDetailEntity stage = row.Stage;
        int plate = Math.Max(0, row.Plate.GetOffset(stageNameList.Length));
        foreach (var (place, each) in stageNameList.Index())
            each.SetActive(place == plate);
        stageBg.UpdateRender(WorldRaidArt.RowSky(stage.boss_unit_illust_id)).Forget();
        bossIcon.UpdateRender(WorldRaidArt.RowPortrait(stage.boss_unit_illust_id)).Forget();
        attributeView.UpdateAttribute(stage.attr_type);
        bossNameText.SetText(stage.boss_name ?? "");
        bossHpText.SetText($"{stage.hp} / {stage.max_hp}");
        bossHpGauge.Value = row.HpPercent;
        lockIcon.SetActive(stage.is_unlock < 1);
        skipStamp.SetActive(stage.is_skip.IsSet());
    }
}
