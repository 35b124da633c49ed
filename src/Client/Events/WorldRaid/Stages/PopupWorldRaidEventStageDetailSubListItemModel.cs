namespace VEM.Events;

/// <summary>A boss's stage, as a row whose id is its position.</summary>
public sealed class PopupWorldRaidEventStageDetailSubListItemModel(
    WorldRaidEventStageListDetailEntity stage,
    int position,
    int totalStageCount
) : PlainListItemModel(position)
{
    public WorldRaidEventStageListDetailEntity Stage => stage;

    /// <summary>The last stage has the last of the plates, however many there are of both.</summary>
    public Index Plate => ^(totalStageCount - GetIdValue());

    /// <summary>Unlike a shared boss's, it may be 0 while the boss lives.</summary>
    public int HpPercent => stage.max_hp > 0 ? (int)Math.Round(stage.hp * 100.0 / stage.max_hp) : 0;
}
