namespace VEM.Events;

/// <summary>One boss of the world raid with its stages.</summary>
public sealed class PopupWorldRaidEventStageDetailListModel : ReadingPopupModel
{
    public PopupWorldRaidEventStageDetailListModel(int bossId, WorldRaidEventStageListEntity list)
    {
        BossId = bossId;
        InjectData(list);
    }

    public int BossId { get; }
    public WorldRaidEventStageListEntity Boss { get; private set; } = new();
    public ListModel SubListModel { get; } = new(CustomeEventType.Click);

    /// <summary>The stage that the player has chosen; null for none.</summary>
    public int? Chosen { get; set; }

    public void InjectData(WorldRaidEventStageListEntity list)
    {
        Boss = list;
        SubListModel.SetListItems([
            .. list.stage_list.Select(
                (stage, position) => new PopupWorldRaidEventStageDetailSubListItemModel(stage, position, list.stage_list.Length)
            ),
        ]);
    }
}
