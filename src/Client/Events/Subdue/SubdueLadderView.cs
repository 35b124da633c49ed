namespace VEM.Events;

/// <summary>Shows a normal stage: the level and the HP of its boss, its cost, and the buttons that lead to other stages.</summary>
[FromTemplate]
public sealed class SubdueLadderView : Component
{
    VEMTextLabel bossLv = null!;
    VEMTextLabel bossName = null!;
    AttributeView bossAttrView = null!;

    /// <summary>The gauge of the lost HP, which covers a full bar from the right.</summary>
    Slider bossHpGauge = null!;

    VEMTextLabel bossHpText = null!;
    SceneObject challengingMark = null!;
    SortieCostView cost = null!;

    /// <summary>The text that replaces the cost once the event has ended.</summary>
    VEMTextLabel endedText = null!;

    ButtonWrapper challengeBtn = null!;
    ButtonWrapper newestBtn = null!;
    ArrowButtonView arrow = null!;

    public Observable<Unit> OnClickChallenge => challengeBtn.OnClick;
    public Observable<Unit> OnClickNewest => newestBtn.OnClick;
    public Observable<int> OnClickArrow => arrow.OnClick;

    public void Show(SubdueEventDataModel data, int index)
    {
        SubdueStage stage = data.StageList[index];
        ShowBoss(stage);
        cost.UpdateCost(stage.Cost);
        if (data.IsEnded)
            cost.Object.SetActive(false);
        endedText.Object.SetActive(data.IsEnded);
        challengingMark.SetActive(!data.IsEnded && index == data.ChallengeIndex);
        challengeBtn.UpdateInteractable(!data.IsEnded);
        challengeBtn.SetGrayOut(data.IsEnded || !stage.Cost.IsEnough);
        bool isNewest = index == data.StageList.Count - 1;
        newestBtn.UpdateInteractable(!isNewest);
        arrow.UpdateActiveLeft(index > 0);
        arrow.UpdateActiveRight(!isNewest);
    }

    void ShowBoss(SubdueStage stage)
    {
        EventEnemyDataEntity boss = stage.EnemyData;
        bossLv.SetText($"{stage.StageNo}");
        bossName.SetText(boss.character_name);
        bossAttrView.UpdateAttribute(boss.attr_type);
        (bossHpGauge.Max, bossHpGauge.Value) = (boss.max_hp, Math.Max(0, boss.max_hp - boss.hp));
        bossHpText.SetText($"{boss.hp}");
    }
}
