namespace VEM.Network.Domain;

/// <summary>One stage of an event's ladder.</summary>
public class EventStageDataEntity
{
    public int stage_no;
    public int stage_id;
    public EventCostItemEntity cost_item_data = new();
}
