namespace VEM.Events;

/// <summary>The row of a theme event's normal stage.</summary>
public sealed class ThemeEventListItemView : ListItemViewBase<ThemeEventSubListItemModel>
{
    [FromTemplate]
    SpriteView panelSprite = null!;

    [FromTemplate]
    SpriteView stagePanelSprite = null!;

    [FromTemplate]
    SpriteView bossSprite = null!;

    [FromTemplate]
    VEMTextLabel bossName = null!;

    /// <summary>The crest of the stage's class.</summary>
    [FromTemplate]
    SpriteView stageName = null!;

    [FromTemplate]
    SceneObject lockIcon = null!;

    [FromTemplate]
    VEMTextLabel lockCondition = null!;

    [FromTemplate]
    VEMTextLabel highestScoreText = null!;

    [FromTemplate]
    SceneObject noRewardIcon = null!;

    protected override void Draw(ThemeEventSubListItemModel row)
    {
        bossName.SetText(row.Title);
        lockIcon.SetActive(!row.IsUnLock);
        lockCondition.SetText(row.UnlockCondition);
        highestScoreText.SetText($"{row.HighestScore}");
        noRewardIcon.SetActive(row.IsNotReward);
        bossSprite.UpdateRender(row.BossSpritePath).Forget();
        stagePanelSprite.UpdateRender(row.PanelStageBgPath).Forget();
        panelSprite.UpdateRender(row.PanelBgPath).Forget();
        stageName.UpdateRender(row.PanelRankPath).Forget();
    }
}
