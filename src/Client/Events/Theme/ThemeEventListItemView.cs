namespace VEM.Events;

/// <summary>The row of a theme event's normal stage.</summary>
[FromTemplate]
public sealed class ThemeEventListItemView : EventStageRowView<ThemeEventSubListItemModel>
{
    SpriteView panelSprite = null!;

    /// <summary>The picture of the stage's difficulty.</summary>
    SpriteView stageName = null!;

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
