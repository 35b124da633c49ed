namespace VEM.Server;

/// <summary>The seasoned player has received cells, waiting ones and locked ones.</summary>
sealed class SeasonedPassHolder : IStartPart
{
    sealed record Table(Reward[] Things, Dictionary<int, int> Received);

    static readonly Table table = Tables.Read<Table>("World/Starts/Seasoned/SeasonPass");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        call.Grant(table.Things);
        // What these gave is part of the things that the start has anyway.
        foreach (var (pass, need) in table.Received)
            new PassStanding(call, PassTable.Get(pass)).Take(need);
    }
}
