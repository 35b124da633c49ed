namespace VEM.Events;

/// <summary>A stage of a subdue event's ladder.</summary>
public sealed class SubdueStage(SubdueEventStageListEntity entity, EventItemData ticket)
{
    public EventEnemyDataEntity EnemyData => entity.enemy_data;
    public int StageId => entity.stage_data.stage_id;

    /// <summary>It is shown as the level of its boss.</summary>
    public int StageNo => entity.stage_data.stage_no;
    public EventItemData Ticket => ticket;

    /// <summary>After one battle without a boost; below 0 when that can't be paid.</summary>
    public int TicketsLeft => ticket.HaveCount - entity.stage_data.cost_item_data.cost_count;
}
