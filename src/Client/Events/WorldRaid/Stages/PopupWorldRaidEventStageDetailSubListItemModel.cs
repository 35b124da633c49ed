namespace VEM.Events;

/// <summary>The row of a boss's stage. Its id is its position.</summary>
public sealed class PopupWorldRaidEventStageDetailSubListItemModel(
    WorldRaidEventStageListDetailEntity stage,
    int position,
    int totalStageCount
) : PlainListItemModel(position)
{
    public WorldRaidEventStageListDetailEntity Stage => stage;

    /// <summary>
    /// The index of the stage's difficulty in the list of difficulties, counted from the end, so that the last stage always has the last
    /// difficulty.
    /// </summary>
    public Index Plate => ^(totalStageCount - GetIdValue());

    /// <summary>The percentage of the HP that is left. It can be rounded to 0 while the boss is still alive.</summary>
    public int HpPercent => stage.max_hp > 0 ? (int)Math.Round(stage.hp * 100.0 / stage.max_hp) : 0;
}
