namespace VEM.Server;

/// <summary>Settles what ended runs owe, whatever their kind.</summary>
sealed class RunEnds(World world)
{
    readonly IRunEnd[] ends = [.. world.Features.All<IRunEnd>().OrderBy(end => end.Order)];
    DateOnly triedOn;

    /// <summary>
    /// Settles ended runs at the first request of each day. This includes those of all players, because they are in the same rankings and
    /// fight the same bosses. Each part is saved on its own: one that fails costs neither the request nor the other rewards, and is tried
    /// again on the next day and at the next start.
    /// </summary>
    public void Settle(DateTimeOffset now)
    {
        var today = DateOnly.FromDateTime(now.DateTime);
        if (triedOn == today || world.State.Get<RunEndBook>().SettledOn == today)
            return;
        bool isComplete = true;
        foreach (Player player in world.Accounts.All)
        foreach (IRunEnd end in ends)
            isComplete &= TrySettle(end, new Call(world, player, now));
        triedOn = today;
        if (isComplete)
            world.State.Get<RunEndBook>().SettledOn = today;
    }

    bool TrySettle(IRunEnd end, Call call)
    {
        try
        {
            return world.Transact(() =>
            {
                end.Settle(call);
                return true;
            });
        }
        catch (Exception error) when (UnplayableWorldException.Of(error, world.Options.WorldFile) is null)
        {
            world.Report(end.GetType().Name, error);
            return false;
        }
    }

    /// <summary>The text of a present that was reached but not received in time.</summary>
    public static string Unclaimed(string name) => $"「{name}」の未受取報酬";
}
