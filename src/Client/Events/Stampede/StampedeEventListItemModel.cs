namespace VEM.Events;

/// <summary>A row of either list: a normal stage, or the guerrilla boss.</summary>
public sealed class StampedeEventListItemModel(int position, StampedeStageListEntity stage, int totalQuestCount, int eventId)
    : PlainListItemModel(position)
{
    const string Folder = "Assets/AssetBundles/Sprites/EventQuest/";

    public StampedeStageListEntity Stage => stage;
    public bool IsUnLock => stage.is_unlock > 0;

    /// <summary>0 for the easiest stage, which is the list's last.</summary>
    public int Grade => totalQuestCount - 1 - GetIdValue();

    public string BossSpritePath => $"{Folder}CampBoss/quest_panel_bossimg_{stage.boss_unit_illust_id}.png";
    public string StagePanelPath => $"{Folder}PanelBG/quest_panel_stageimg_{stage.stage_panel_file_name}.png";
    public string GuerrillaPanelPath => StampedePictures.Boss(eventId);
    public string CostIconPath => ItemModel.GetPath(stage.cost_item_data.illust_id, (int)ItemType.Item, (int)ItemThumbType.L, "1", "1");
}
