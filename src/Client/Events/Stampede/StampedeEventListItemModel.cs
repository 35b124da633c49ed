namespace VEM.Events;

/// <summary>A row of either list: a normal stage, or the guerrilla boss.</summary>
public sealed class StampedeEventListItemModel(int position, StampedeStageListEntity stage, int eventId) : PlainListItemModel(position)
{
    public StampedeStageListEntity Stage => stage;
    public bool IsUnLock => stage.is_unlock > 0;

    /// <summary>0 for the easiest stage.</summary>
    public int Grade => stage.stage_no - 1;

    public string BossSpritePath => $"{EventDataModel.AssetPath}CampBoss/quest_panel_bossimg_{stage.boss_unit_illust_id}.png";
    public string StagePanelPath => $"{EventDataModel.AssetPath}PanelBG/quest_panel_stageimg_{stage.stage_panel_file_name}.png";
    public string GuerrillaPanelPath => StampedePictures.Boss(eventId);
    public string CostIconPath => EventItemData.PathOf(stage.cost_item_data.illust_id);
}
