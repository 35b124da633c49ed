using System.Globalization;

namespace VEM.Events;

public sealed class BoxGachaDataModel : EventDataModel
{
    public BoxGachaType EventPattern { get; private set; }

    /// <summary>The id of the boss rush in which the gacha's item can be won.</summary>
    public int MoveQuestId { get; private set; }

    /// <summary>How many prizes the player last chose to draw in one pull; 0 before the first choice.</summary>
    public int PullCount { get; set; }

    /// <summary>Until when prizes can be drawn after the event has ended; null if there is no such time.</summary>
    public DateTime? BoxEnd { get; private set; }

    public bool IsFedByBossRush => EventPattern is BoxGachaType.Oracle or BoxGachaType.Anniversary;

    public void InjectData(BoxGachaEventTopEntity top)
    {
        Take(top);
        TakeBonuses(top.effect_unit_list, top.effect_sister_unit_list);
        EventId = top.event_id;
        EventPattern = (BoxGachaType)top.event_pattern;
        MoveQuestId = top.move_quest_id;
        BoxEnd = DateTime.TryParse(top.box_end_date, CultureInfo.InvariantCulture, out DateTime end) ? end : null;
        TopUnitData = top.event_top_unit is { unit_id: > 0 } unit ? new(unit) : null;
    }
}
