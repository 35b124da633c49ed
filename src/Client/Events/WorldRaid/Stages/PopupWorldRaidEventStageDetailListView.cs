namespace VEM.Events;

/// <summary>A boss with the HP that all players share, and its stages.</summary>
[FromTemplate]
public sealed class PopupWorldRaidEventStageDetailListView : PopupViewBase
{
    ListView stageDetailList = null!;
    SpriteView bossSprite = null!;
    SpriteView bossBg = null!;
    VEMTextLabel bossNameText = null!;
    VEMTextLabel hpText = null!;

    /// <summary>The HP gauge and the marks, which the last boss doesn't have.</summary>
    SceneObject statusObject = null!;

    Slider gauge = null!;
    VEMTextLabel percentText = null!;
    AttributeView attributeView = null!;
    SceneObject dropIconObject = null!;
    SceneObject unchallengedObject = null!;
    ButtonWrapper rewardBtn = null!;
    ButtonWrapper effectCharaBtn = null!;

    public Observable<CustomEventData> OnClickPanel => stageDetailList.OnClick;
    public Observable<Unit> OnClickReward => rewardBtn.OnClick;
    public Observable<Unit> OnClickEffectChara => effectCharaBtn.OnClick;

    public override Task UpdateView(IModel model)
    {
        var stages = (PopupWorldRaidEventStageDetailListModel)model;
        WorldRaidEventStageListEntity boss = stages.Boss;
        int percent = new WorldRaidHp(boss.hp, boss.max_hp).Percent;
        UpdateStageDetaiList(stages.SubListModel);
        bossNameText.SetText(boss.boss_name ?? "");
        hpText.SetText($"{boss.hp} / {boss.max_hp}");
        statusObject.SetActive(boss.boss_type != (int)WorldRaidBossType.EndBoss);
        gauge.Value = percent;
        percentText.SetText($"{percent}<size=70%>%</size>");
        attributeView.UpdateAttribute(boss.stage_list[0].attr_type);
        dropIconObject.SetActive(boss.is_stage_drop_up.IsSet());
        unchallengedObject.SetActive(boss.is_battled == 0);
        int illust = boss.stage_list[0].boss_unit_illust_id;
        return Task.WhenAll(
            base.UpdateView(model),
            bossSprite.UpdateRender(WorldRaidArt.Portrait(illust)),
            bossBg.UpdateRender(WorldRaidArt.PortraitSky(illust))
        );
    }

    public void UpdateStageDetaiList(ListModel rows) => stageDetailList.Show(rows, fromTop: true);
}
