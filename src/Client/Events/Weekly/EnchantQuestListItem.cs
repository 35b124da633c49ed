namespace VEM.Events;

public sealed class EnchantQuestListItemView : ListItemViewBase<EnchantQuestListItemModel>
{
    [FromTemplate]
    SpriteView bg = null!;

    [FromTemplate]
    SpriteView bossImage = null!;

    [FromTemplate]
    VEMTextLabel bossName = null!;

    [FromTemplate]
    VEMTextLabel difficultyText = null!;

    [FromTemplate]
    Shape difficultyPlate = null!;

    /// <summary>That of the first stage, and that of all others.</summary>
    [FromTemplate]
    SKColor[] difficultyColors = [];

    [FromTemplate]
    VEMTextLabel totalDamege = null!;

    [FromTemplate]
    StepStripView stepList = null!;

    protected override void Draw(EnchantQuestListItemModel row)
    {
        bossName.SetText(row.BossName);
        difficultyText.SetText(row.DifficultyText);
        difficultyPlate.Color = difficultyColors[Math.Sign(row.GetIdValue())];
        totalDamege.SetText(row.TotalDamege > 0 ? $"{row.TotalDamege:#,0}pt" : "- pt");
        stepList.Show(row.Steps);
        bg.UpdateRender(row.BgPath).Forget();
        bossImage.UpdateRender(row.BossPath).Forget();
    }

    /// <summary>Lets the strip move on, if this is the row of that stage.</summary>
    public void PlayAdvance(int stageId)
    {
        if (Model?.StageId == stageId)
            stepList.PlayAdvance();
    }
}
