/*
 * Fills one stage row from its model in a single pass, where an unlock condition greys the row out
 * and an empty cost path means that the stage costs stamina.
 */
namespace VEM.Story;

/// <summary>The row of a story event's stage. That of the special boss has a gauge too.</summary>
public sealed class StoryEventListItemView : ListItemViewBase<StoryEventSubListItemModel>
{
    [FromTemplate]
    SpriteView rateIcon = null!;

    [FromTemplate]
    VEMTextLabel stageTitle = null!;

    [FromTemplate]
    SpriteView itemIcon = null!;

    [FromTemplate]
    SceneObject staminaIcon = null!;

    [FromTemplate]
    VEMTextLabel itemCount = null!;

    [FromTemplate]
    SceneObject specialIcon = null!;

    [FromTemplate]
    Slider bossHpGauge = null!;

    [FromTemplate]
    SceneObject lockObject = null!;

    [FromTemplate]
    VEMTextLabel lockConditionl = null!;

    [FromTemplate]
    ChangeColorChildren colorChildren = null!;

    protected override void Draw(StoryEventSubListItemModel stage)
    {
        stageTitle.SetText(stage.StageTitle);
        rateIcon.SetSprite(Object.GetInParents<QuestCommonResourceSettings>()?.GetClearRankImage(stage.Rate));
        specialIcon.SetActive(stage.IsSpecial);
        // The gauge shows what is left, since Hp counts the damage: with MaxHp 1000 and Hp 300 it
        // is 0.7. Damage beyond MaxHp gives 0, and the divisor of at least 1 keeps a stage without
        // a boss from dividing by zero.
        bossHpGauge.Value = Math.Max(0, stage.MaxHp - stage.Hp) / (float)Math.Max(1, stage.MaxHp);
        lockObject.SetActive(stage.UnlockCondition is not null);
        lockConditionl.SetText(stage.UnlockCondition ?? "");
        colorChildren.GrayOut(stage.UnlockCondition is not null);
        itemCount.SetText($"{stage.CostCount}");
        staminaIcon.SetActive(stage.CostItemPath == "");
        itemIcon.Object.SetActive(stage.CostItemPath != "");
        // The load isn't awaited, so the picture may appear after the rest of the row.
        if (stage.CostItemPath != "")
            itemIcon.UpdateRender(stage.CostItemPath).Forget();
    }
}
