namespace VEM.Events;

/// <summary>The row of a boss in the camp quest.</summary>
public sealed class QuestCampSubListItemModel(CampStageEntity stage, int position, int totalStageCount, int look)
    : PlainListItemModel(position)
{
    const string Pictures = EventDataModel.AssetPath;
    const int HighestRank = 4;

    public CampStageEntity Stage => stage;
    public bool IsUnLock => stage.is_unlock.IsSet();
    public bool IsSkip => stage.is_skip.IsSet();

    int Rank => Math.Min(totalStageCount - GetIdValue(), HighestRank);

    public string StageSpritePath =>
        $"{Pictures}PanelBG/quest_panel_stageimg_{(string.IsNullOrEmpty(stage.bg_id) ? look : stage.bg_id)}.png";
    public string BossSpritePath => $"{Pictures}CampBoss/quest_panel_bossimg_{stage.boss_unit_illust_id}.png";
    public string StageNameSpritePath => $"{Pictures}PanelRank/quest_panel_rank_{Rank}.png";
    public string PanelSpritePath => $"{Pictures}PanelBG/quest_panel_theme_{Rank}.png";
}
