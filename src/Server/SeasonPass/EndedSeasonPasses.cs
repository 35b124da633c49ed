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
        Dictionary<int, PassReceipts.Leftover> all = call.Player.Get<PassReceipts>().Left;
        PassReceipts.Leftover before = all.GetValueOrDefault(pass.Id) ?? new(standing.Run.Number, []);
        foreach (Reward reward in before.Run < standing.Run.Number ? Reward.Sum(before.Rewards) : [])
            call.SendPresent(reward, $"「{pass.Name}」の未受取報酬");
        // A clock that is set back ends no run.
        all[pass.Id] = new(Math.Max(before.Run, standing.Run.Number), standing.Waiting);
    }
}
