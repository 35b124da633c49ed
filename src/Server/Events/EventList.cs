using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Additional rows for the list of events that are not in the <see cref="EventTable"/>.</summary>
public interface IEventListPart : IFeature
{
    IEnumerable<QuestEventDataEntity> Events(Call call);
}

/// <summary>The list of all events: first the current ones, then the ended and the locked ones, and at last what is only announced.</summary>
sealed class EventList : IEndpoints, IQuestTopPart
{
    public void Add(EndpointTable table) => table.On(ApiName.QuestEventList, List);

    public void Fill(Call call, QuestTopResultEntity top)
    {
        top.events.is_batch = Rows(call).Any(row => row.is_batch.IsSet()).AsFlag();
        // The button shows only one event: the open one that ends last or, if there is none, one that still has rewards.
        EventVisit[] open = [.. Visits(call).Where(CanBeEntered)];
        if (open.Where(visit => visit.IsRunning).MaxBy(visit => visit.Run.Last) is { } running)
            (top.events.event_status, top.events.end_date_text) = (running.Status, TimeText.Until(running.Run.LastMinute));
        else if (open.Where(HasRewards).MinBy(visit => visit.Run.Next().First) is { } ended)
            (top.events.event_status, top.events.end_date_text) = (
                ended.Status,
                TimeText.Until(ended.Run.Next().FirstMinute.AddMinutes(-1))
            );
    }

    static QuestEventListEntity List(Call call) =>
        new()
        {
            event_list =
            [
                .. Rows(call)
                    .OrderBy(row => row.quest_type == (int)EventKind.Versus)
                    .ThenByDescending(row => row.is_unlock)
                    .ThenBy(row => row.event_status),
            ],
        };

    static IEnumerable<EventVisit> Visits(Call call) =>
        EventTable.All.Where(each => each.Kind != EventKind.Camp).Select(each => new EventVisit(call, each));

    static IEnumerable<QuestEventDataEntity> Rows(Call call) =>
        Visits(call).Select(Row).Concat(call.World.Features.All<IEventListPart>().SelectMany(part => part.Events(call)));

    /// <summary>Whether there is a run that the player has not seen, or a reward to receive.</summary>
    static bool HasNews(EventVisit visit) => CanBeEntered(visit) && ((visit.IsRunning && !visit.HasEntered()) || HasRewards(visit));

    /// <summary>Returns whether the event can be entered. The arena is only announced.</summary>
    static bool CanBeEntered(EventVisit visit) => visit.Lock is null && visit.Event.Kind != EventKind.Versus;

    static bool HasRewards(EventVisit visit) => visit.MissionBadge() > 0 || visit.HasStepsDue();

    static QuestEventDataEntity Row(EventVisit visit)
    {
        bool isOnlyAnnounced = visit.Event.Kind == EventKind.Versus;
        return new()
        {
            quest_type = (int)visit.Event.Kind,
            quest_id = visit.Event.Id,
            banner_id = $"{visit.Event.Look}",
            event_pattern = visit.Event.Pattern,
            event_status = isOnlyAnnounced ? 0 : visit.Status,
            end_date_text = isOnlyAnnounced ? "" : TimeText.Until(visit.Run.LastMinute),
            is_batch = HasNews(visit).AsFlag(),
            is_unlock = (visit.Lock is null).AsFlag(),
            unlock_condition = visit.Lock ?? "",
        };
    }
}
