namespace VEM.Events;

/// <summary>The row of a challenge stage in a boss rush or a theme event.</summary>
[FromTemplate]
public sealed class ChallengeListItemView : ListItemViewBase<ChallengeListItemModel>
{
    SpriteView baseSpriteView = null!;
    SpriteView backgroundSpriteView = null!;
    SpriteView bossSpriteView = null!;
    VEMTextLabel limitTimeText = null!;
    VEMTextLabel stageNameText = null!;
    Image difficultyImage = null!;

    /// <summary>By the stage's class, from the easiest; a later one has none.</summary>
    [FromTemplate]
    Sprite[] difficultySprites = [];

    VEMTextLabel totalDamegeText = null!;
    StepStripView stepListView = null!;
    SceneObject lockIcon = null!;
    VEMTextLabel lockCondition = null!;

    protected override void Draw(ChallengeListItemModel row)
    {
        baseSpriteView.UpdateRender(row.BasePath, keepActive: true).Forget();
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

    /// <summary>Lets the strip move on, if this is the row of that stage.</summary>
    public void PlayAdvance(int stageId)
    {
        if (Model?.StageId == stageId)
            stepListView.PlayAdvance();
    }
}
