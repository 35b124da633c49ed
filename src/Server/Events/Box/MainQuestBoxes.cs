namespace VEM.Server;

/// <summary>The box gachas whose item drops in the main quest. The items of the others come from a boss rush.</summary>
public static class MainQuestBoxes
{
    const int Pattern = 1;

    public static IEnumerable<GameEvent> All => EventTable.Of(EventKind.Box).Where(box => box.Pattern == Pattern);

    /// <summary>The current one; null if the player has not unlocked the events.</summary>
    public static GameEvent? MainQuestBox(this Call call) =>
        call.LockOf(QuestKind.Event) is null ? All.FirstOrDefault(box => call.IsRunning(box.Period)) : null;
}
