namespace VEM.Events;

public sealed class BossRushEventDataModel : EventDataModel
{
    public BossRushEventPattern EventPattern { get; private set; }

    /// <summary>The id of the box gacha in which the drops can be spent; 0 or less for none.</summary>
    public int BoxGachaQuestId { get; private set; }

    /// <summary>The label of the button that opens the box gacha.</summary>
    public string MoveButtonText { get; private set; } = "";

    public void InjectData(BossRushEventTopEntity top)
    {
        Take(top);
        EventId = top.event_id;
        TopUnitData = new(top.event_top_unit);
        EventPattern = (BossRushEventPattern)top.event_pattern;
        (BoxGachaQuestId, MoveButtonText) = (top.box_gacha_quest_id, top.move_button_text);
    }
}
