namespace VEM.Events;

/// <summary>A normal stage of a theme event, as a row.</summary>
/// <param name="bossIllustId">The id in the path of the boss's picture.</param>
public sealed class ThemeEventSubListItemModel(int position, ThemeEvenStageListEntity stage, int bossIllustId)
    : PlainListItemModel(position)
{
    public int StageId => stage.stage_id;
    public bool IsUnLock => stage.is_unlock.IsSet();
    public string UnlockCondition => stage.unlock_condition ?? "";
    public int HighestScore => stage.highest_score;
    public bool IsNotReward => stage.is_challenge.IsSet();
    public bool IsDisplayStageName { get; init; }
    public string Title => IsDisplayStageName ? stage.stage_name : stage.boss_name;

    public string BossSpritePath => $"{EventDataModel.AssetPath}CampBoss/quest_panel_bossimg_{bossIllustId}.png";
    public string PanelRankPath => $"{EventDataModel.AssetPath}PanelRank/{stage.quest_panel_rank_file_name}.png";
    public string PanelStageBgPath => $"{EventDataModel.AssetPath}PanelBG/{stage.quest_panel_stageimg_file_name}.png";
    public string PanelBgPath => $"{EventDataModel.AssetPath}PanelBG/{stage.quest_panel_file_name}.png";
}
