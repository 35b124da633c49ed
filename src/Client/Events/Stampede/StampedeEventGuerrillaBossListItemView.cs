namespace VEM.Events;

[FromTemplate]
public sealed class StampedeEventGuerrillaBossListItemView : ListItemViewBase<StampedeEventListItemModel>
{
    SpriteView baseSpriteView = null!;
    VEMTextLabel bossLvText = null!;
    VEMTextLabel bossNameText = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockCondition = null!;
    Slider hpGauge = null!;
    VEMTextLabel hpText = null!;

    protected override void Draw(StampedeEventListItemModel row)
    {
        StampedeStageListEntity boss = row.Stage;
        baseSpriteView.UpdateRender(row.GuerrillaPanelPath).Forget();
        bossLvText.SetText($"<size=70%>Lv.</size>{boss.boss_lv}");
        bossNameText.SetText(boss.boss_name);
        lockIcon.SetActive(!row.IsUnLock);
        lockCondition.SetText(boss.unlock_condition);
        hpGauge.Value = (float)boss.hp / Math.Max(1, boss.max_hp);
        hpText.SetText($"{boss.hp:N0} / {boss.max_hp:N0}");
    }
}
