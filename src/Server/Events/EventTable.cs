/*
 * Loads the event rows once, on first use, and indexes them by quest and their stages by stage id.
 */
namespace VEM.Server;

/// <summary>All events and raids, from <c>content/World/Events</c>.</summary>
public static class EventTable
{
    static readonly Dictionary<int, GameEvent> events = Tables
        .ReadRows("World/Events", (GameEvent row) => row.Id)
        .ToDictionary(row => row.Key, row => row.Value.Numbered());
    /// <summary>
    /// Must stay below `events`, because static fields are initialized in textual order. A stage id
    /// that occurs twice makes `ToDictionary` throw.
    /// </summary>
    static readonly Dictionary<int, EventStage> stages = events.Values.SelectMany(each => each.Stages).ToDictionary(stage => stage.Id);

    public static IEnumerable<GameEvent> All => events.Values.OrderBy(each => each.Id);

    public static IEnumerable<GameEvent> Of(EventKind kind) => All.Where(each => each.Kind == kind);

    public static GameEvent? Find(int quest) => events.GetValueOrDefault(quest);

    /// <summary>
    /// Throws for an unknown quest, where `Find` returns null.
    /// </summary>
    public static GameEvent Get(int quest) => events[quest];

    /// <param name="id">Can come directly from a request.</param>
    public static EventStage? FindStage(long id) => id is > 0 and <= int.MaxValue ? stages.GetValueOrDefault((int)id) : null;
}
