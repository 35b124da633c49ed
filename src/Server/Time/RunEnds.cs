namespace VEM.Server;

/// <summary>Settles what ended runs owe, whatever their kind.</summary>
static class RunEnds
{
    /// <summary>
    /// Does so at the first request of each day. It settles the runs of all players, because they are in the same rankings and fight the
    /// same bosses.
    /// </summary>
    public static void Settle(Call call)
    {
        var book = call.World.State.Get<RunEndBook>();
        if (book.SettledOn == call.Today)
            return;
        book.SettledOn = call.Today;
        IRunEnd[] ends = [.. call.World.Features.All<IRunEnd>().OrderBy(end => end.Order)];
        foreach (Call each in call.World.Accounts.All.Select(player => player == call.Player ? call : call.For(player)))
            Array.ForEach(ends, end => end.Settle(each));
    }

    /// <summary>The text of a present that was reached but not received in time.</summary>
    public static string Unclaimed(string name) => $"「{name}」の未受取報酬";
}
