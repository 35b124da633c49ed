namespace VEM.Server;

/// <summary>The box gachas whose item is found on the main quest. The others are fed by a boss rush.</summary>
public static class MainQuestBoxes
{
    const int Pattern = 1;

    public static IEnumerable<GameEvent> All => EventTable.Of(EventKind.Box).Where(box => box.Pattern == Pattern);

    /// <summary>The one that runs; null for a player who has not reached the events.</summary>
    public static GameEvent? MainQuestBox(this Call call) =>
        call.LockOf(QuestKind.Event) is null ? All.FirstOrDefault(box => call.IsRunning(box.Period)) : null;
}
