namespace VEM.Events;

/// <summary>A stage of the weekly damage challenge, as a row. The first is for beginners.</summary>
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
