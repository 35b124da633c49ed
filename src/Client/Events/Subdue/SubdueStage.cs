namespace VEM.Events;

/// <summary>A normal stage of a subdue event.</summary>
public sealed class SubdueStage(SubdueEventStageListEntity entity, EventItemData ticket)
{
    public EventEnemyDataEntity EnemyData => entity.enemy_data;
    public int StageId => entity.stage_data.stage_id;

    /// <summary>The number of the stage, which is shown as the level of its boss.</summary>
    public int StageNo => entity.stage_data.stage_no;
    public EventItemData Ticket => ticket;

    /// <summary>The cost of one battle without a boost.</summary>
    public SortieCost Cost =>
        SortieCost
            .Item(ticket.Path, ticket.HaveCount, entity.stage_data.cost_item_data.cost_count, entity.stage_data.cost_item_data.item_name)
            .FilledDaily();
}
