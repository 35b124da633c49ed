using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// When a season pass has ended, sends its unclaimed rewards to the present box. Its points and keys have expired by then, so the open
/// rewards are recorded whenever they change.
/// </summary>
sealed class EndedSeasonPasses : IHomePart, IDeedListener
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        foreach (Pass pass in PassTable.Values)
            Note(call, pass);
    }

    public void Hear(Call call, Deed deed)
    {
        foreach (Pass pass in PassTable.Values.Where(pass => Changes(pass, deed)))
            Note(call, pass);
    }

    static bool Changes(Pass pass, Deed deed) =>
        deed.Kind switch
        {
            DeedKind.ItemGained => pass.CountsOn(deed.Subject),
            DeedKind.PassRewardReceived => deed.Subject == pass.Id,
            _ => false,
        };

    static void Note(Call call, Pass pass)
    {
        var standing = new PassStanding(call, pass);
        Dictionary<int, SeasonPassBook.Leftover> all = call.Player.Get<SeasonPassBook>().Left;
        SeasonPassBook.Leftover before = all.GetValueOrDefault(pass.Id) ?? Unnoted(call, pass, standing.Run);
        foreach (Reward reward in before.Run < standing.Run.Number ? Reward.Sum(before.Rewards) : [])
            call.SendPresent(reward, $"「{pass.Name}」の未受取報酬");
        // Setting the clock back must not end a run.
        all[pass.Id] = new(Math.Max(before.Run, standing.Run.Number), standing.Waiting);
    }

    /// <summary>
    /// For saves from before these records. The expired points are still in the item list, until the player gets new ones.
    /// </summary>
    static SeasonPassBook.Leftover Unnoted(Call call, Pass pass, Run now)
    {
        Reward? ended = call.Player.Get<ItemBook>().Lots.FindLast(lot => lot.Id == pass.Point && lot.Until <= call.Now);
        if (ended is not { Until: { } end })
            return new(now.Number, []);
        var last = new PassStanding(call.At(end.AddMinutes(-1)), pass);
        return new(last.Run.Number, last.Waiting);
    }
}
