namespace VEM.Server;

public static class Awards
{
    /// <summary>Gives the player a trophy. If the player already has it, the better record is kept.</summary>
    /// <returns>Whether the trophy is new.</returns>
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
