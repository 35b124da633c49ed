namespace VEM.Server;

public static class Awards
{
    /// <summary>Puts a trophy on the player's shelf. One that stands there already keeps the better feat.</summary>
    /// <returns>Whether it is new.</returns>
    public static bool AwardTrophy(this Call call, int trophy, TrophyFeat feat)
    {
        if (TrophyTable.EventOf(trophy) is null)
            throw new InvalidOperationException($"No event has the trophy {trophy}.");
        Dictionary<int, TrophyFeat> won = call.Player.Get<TrophyBook>().Won;
        TrophyFeat? before = won.GetValueOrDefault(trophy);
        if (before is null || !feat.IsBelow(before))
            won[trophy] = feat;
        if (before is null)
            call.Did(DeedKind.TrophyWon, trophy);
        return before is null;
    }
}
