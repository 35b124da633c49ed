using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// Sends what a season pass has left unreceived, once, when its run has ended. Points and keys are gone by then, so it is noted while
/// they are gained.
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
        // A clock that is set back ends no run.
        all[pass.Id] = new(Math.Max(before.Run, standing.Run.Number), standing.Waiting);
    }

    /// <summary>Of a world that is older than the notes. What has ended still lies in its bag, until another such item joins it.</summary>
    static SeasonPassBook.Leftover Unnoted(Call call, Pass pass, Run now)
    {
        Reward? ended = call.Player.Get<ItemBook>().Lots.FindLast(lot => lot.Id == pass.Point && lot.Until <= call.Now);
        if (ended is not { Until: { } end })
            return new(now.Number, []);
        var last = new PassStanding(call.At(end.AddMinutes(-1)), pass);
        return new(last.Run.Number, last.Waiting);
    }
}
