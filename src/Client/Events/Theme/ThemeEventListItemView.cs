namespace VEM.Events;

/// <summary>The row of a theme event's normal stage.</summary>
public sealed class ThemeEventListItemView : EventStageRowView<ThemeEventSubListItemModel>
{
    [FromTemplate]
    SpriteView panelSprite = null!;

    /// <summary>The crest of the stage's class.</summary>
    [FromTemplate]
    SpriteView stageName = null!;

    [FromTemplate]
    SceneObject noRewardIcon = null!;

    protected override void Draw(ThemeEventSubListItemModel row)
    {
        noRewardIcon.SetActive(row.IsNotReward);
        ShowLock(row.IsUnLock, row.UnlockCondition);
        ShowBoss(row.Title, row.BossSpritePath, row.PanelStageBgPath, row.HighestScore);
        panelSprite.UpdateRender(row.PanelBgPath).Forget();
        stageName.UpdateRender(row.PanelRankPath).Forget();
    }
}
