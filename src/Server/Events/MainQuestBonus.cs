namespace VEM.Server;

/// <summary>
/// Lets several events share their bonuses for companions, if their items are found in the main quest at the same time. The sortie screen
/// there can mark each companion with one bonus only.
/// </summary>
public static class MainQuestBonus
{
    /// <returns>The event with the highest bonus that each companion has in any of them. Other events are returned as they are.</returns>
    public static GameEvent WithSharedBonus(this Call call, GameEvent of)
    {
        GameEvent[] all = [.. call.RunningEvents(EventKind.MiniCollection).Select(visit => visit.Event)];
        if (call.MainQuestBox() is { } box)
            all = [box, .. all];
        return Array.Exists(all, each => each.Id == of.Id)
            ? of with
            {
                Bonus = new()
                {
                    Characters = Highest(all.Select(each => each.Bonus.Characters)),
                    Sisters = Highest(all.Select(each => each.Bonus.Sisters)),
                },
            }
            : of;
    }

    static Dictionary<int, int> Highest(IEnumerable<Dictionary<int, int>> bonuses) =>
        bonuses.SelectMany(each => each).GroupBy(each => each.Key).ToDictionary(each => each.Key, each => each.Max(rate => rate.Value));
}
