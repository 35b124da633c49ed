namespace VEM.Events;

/// <summary>The row of a story event's stage. The next one to play is golden, and the special boss has an HP gauge.</summary>
[FromTemplate]
public sealed class StoryEventListItemView : ListItemViewBase<StoryEventSubListItemModel>
{
    const float LockedHeight = 13;

    SceneObject nextPlate = null!;
    VEMTextLabel heading = null!;
    SpriteView rateIcon = null!;
    VEMTextLabel stageTitle = null!;
    SpriteView itemIcon = null!;
    SceneObject staminaIcon = null!;
    VEMTextLabel itemCount = null!;
    SceneObject specialIcon = null!;
    Slider bossHpGauge = null!;

    /// <summary>The parent of the title, the gauge and the cost.</summary>
    Place facts = null!;

    SceneObject lockObject = null!;
    VEMTextLabel lockConditionl = null!;

    protected override void Draw(StoryEventSubListItemModel stage)
    {
        nextPlate.SetActive(stage is { IsUnlock: true, IsClear: false, IsSpecial: false });
        heading.SetText(stage.Heading);
        stageTitle.SetText(stage.StageTitle);
        rateIcon.SetSprite(Object.GetInParents<QuestCommonResourceSettings>()?.GetClearRankImage(stage.Rate));
        specialIcon.SetActive(stage.IsSpecial);
        bossHpGauge.Object.SetActive(stage.IsSpecial);
        bossHpGauge.Value = Math.Clamp(stage.Hp / (float)Math.Max(1, stage.MaxHp), 0, 1);
        lockObject.SetActive(!stage.IsUnlock);
        // Move the title and the cost of a locked stage up, to make room for the unlock condition.
        facts.AnchoredPosition = new(0, stage.IsUnlock ? 0 : LockedHeight);
        lockConditionl.SetText(stage.UnlockCondition);
        itemCount.SetText($"{stage.CostCount}");
        staminaIcon.SetActive(stage.CostItemPath is null);
        if (stage.CostItemPath is null)
            itemIcon.UpdateToBlank();
        else
            itemIcon.UpdateRender(stage.CostItemPath, keepActive: true).Forget();
    }
}
