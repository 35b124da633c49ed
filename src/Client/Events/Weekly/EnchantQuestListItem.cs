namespace VEM.Events;

/// <summary>The row of a stage in the weekly damage challenge. The first stage is for beginners.</summary>
public sealed class EnchantQuestListItemModel(EnchantQuestStageList stage, int position) : PlainListItemModel(position)
{
    const string Pictures = $"{EventDataModel.AssetPath}EnchantQuest/";

    public int StageId => stage.stage_data.stage_id;
    public string BossName => stage.enemy_data.unit_name;
    public string DifficultyText => stage.stage_data.stage_name;
    public long TotalDamege => stage.stage_data.highest_total_damage;
    public DamageSteps Steps => DamageSteps.ByDamage(stage.stage_data.hp_step_data, TotalDamege);

    public string BossPath => $"{Pictures}stage_boss_{stage.enemy_data.unit_illust_id}.png";
    public string BgPath => $"{Pictures}stage_base_010_1_{(GetIdValue() == 0 ? "a" : "b")}.png";
}

[FromTemplate]
public sealed class EnchantQuestListItemView : ListItemViewBase<EnchantQuestListItemModel>
{
    SpriteView bg = null!;
    SpriteView bossImage = null!;
    VEMTextLabel bossName = null!;
    VEMTextLabel difficultyText = null!;
    Shape difficultyPlate = null!;

    /// <summary>The colours behind the difficulty's name: for the first stage, and for all others.</summary>
    [FromTemplate]
    SKColor[] difficultyColors = [];

    VEMTextLabel totalDamege = null!;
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

    /// <summary>Plays the animation of the reward steps, if this is the row of the given stage.</summary>
    public void PlayAdvance(int stageId)
    {
        if (Model?.StageId == stageId)
            stepList.PlayAdvance();
    }
}
