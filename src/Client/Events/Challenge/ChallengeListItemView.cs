namespace VEM.Events;

/// <summary>The row of a damage challenge in a boss rush or a theme event.</summary>
[FromTemplate]
public sealed class ChallengeListItemView : ListItemViewBase<ChallengeListItemModel>
{
    SpriteView baseSpriteView = null!;
    SpriteView backgroundSpriteView = null!;
    SpriteView bossSpriteView = null!;
    VEMTextLabel limitTimeText = null!;
    VEMTextLabel stageNameText = null!;
    Image difficultyImage = null!;

    /// <summary>The marks of the difficulties, from the easiest. Stages beyond the last mark have none.</summary>
    [FromTemplate]
    Sprite[] difficultySprites = [];

    VEMTextLabel totalDamegeText = null!;
    StepStripView stepListView = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockCondition = null!;

    protected override void Draw(ChallengeListItemModel row)
    {
        baseSpriteView.UpdateRender(row.PanelBasePath, keepActive: true).Forget();
        backgroundSpriteView.UpdateRender(row.BackgroundPath).Forget();
        bossSpriteView.UpdateRender(row.BossPath).Forget();
        limitTimeText.SetText($"{row.LimitCt}CT");
        stageNameText.SetText(row.StageName);
        difficultyImage.Sprite = difficultySprites.ElementAtOrDefault(row.Class);
        difficultyImage.Object.SetActive(difficultyImage.Sprite is not null);
        totalDamegeText.SetText(row.TotalDamage < 1 ? "-" : $"{row.TotalDamage:#,0}");
        stepListView.Show(row.Steps);
        lockIcon.SetActive(!row.IsUnLock);
        lockCondition.SetText(row.UnlockCondition);
    }

    /// <summary>Plays the animation of the reward steps, if this is the row of the given stage.</summary>
    public void PlayAdvance(int stageId)
    {
        if (Model?.StageId == stageId)
            stepListView.PlayAdvance();
    }
}
