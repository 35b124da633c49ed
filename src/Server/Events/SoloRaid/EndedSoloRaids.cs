/*
 * Settles solo raid runs that are over. For each run returned as latest in the player's book, it
 * checks that the player entered and has no reward yet, then sends the presents of the rank's band
 * and awards the trophies.
 */
namespace VEM.Server;

/// <summary>Sends the rewards for a rank, once, after the end of the run.</summary>
sealed class EndedSoloRaids : IRunEnd
{
    public void Settle(Call call)
    {
        foreach (SoloRaid raid in SoloRaid.All)
        foreach (var (number, progress) in call.Player.Get<SoloRaidBook>().Runs.Latest(raid.Quest))
        {
            // The kept number can belong to an earlier run than the one RunOf returns, so the
            // dates are worked out from it.
            Run run = call.RunOf(raid.Event.Period).Row.Numbered(number);
            if (call.Today > run.Last && progress is { HasEntered: true, IsRewarded: false })
                Reward(call, raid, run, progress);
        }
    }

    static void Reward(Call call, SoloRaid raid, Run run, SoloRaidProgress progress)
    {
        // This mark is what makes later calls of Settle pass over the run.
        progress.IsRewarded = true;
        var ranking = new SoloRaidRanking(call, raid, run, progress.Best, hasEntered: true);
        foreach (Reward reward in ranking.Band!.Rewards)
            call.SendPresent(reward, $"「{raid.Event.Name}」ランキング報酬（{ranking.RankText}）");
        // Best can hold an unfinished attempt, so only a full count of rounds proves that the
        // challenge was won.
        if (progress.Best.Length == raid.RoundsOf(raid.Challenge).Length)
            call.AwardTrophy(raid.FinisherTrophy, SoloRaidScores.FeatOf(progress.Best, ranking));
        if (ranking.Rank == 1)
            call.AwardTrophy(raid.WinnerTrophy, SoloRaidScores.FeatOf(progress.Best, ranking));
    }
}
