using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Sends the rewards for a rank, once, after the end of the run.</summary>
sealed class EndedSoloRaids : IHomePart
{
    public void Fill(Call call, HomeDataResultEntity home)
    {
        foreach (SoloRaid raid in SoloRaid.All)
            WindUp(call, raid);
    }

    public static void WindUp(Call call, SoloRaid raid)
    {
        if (
            call.Player.Get<SoloRaidBook>().Runs.GetValueOrDefault(raid.Quest)
            is not { Value: { HasEntered: true, IsRewarded: false } progress } kept
        )
            return;
        Run run = call.RunOf(raid.Event.Period).Row.Numbered(kept.Number);
        if (call.Today <= run.Last)
            return;

        progress.IsRewarded = true;
        var ranking = new SoloRaidRanking(call, raid, run, progress.Best, hasEntered: true);
        foreach (Reward reward in ranking.Band!.Rewards)
            call.SendPresent(reward, $"「{raid.Event.Name}」ランキング報酬（{ranking.RankText}）");
        if (progress.Best.Length == raid.RoundsOf(raid.Challenge).Length)
            call.AwardTrophy(raid.FinisherTrophy, SoloRaidScores.FeatOf(progress.Best, ranking));
        if (ranking.Rank == 1)
            call.AwardTrophy(raid.WinnerTrophy, SoloRaidScores.FeatOf(progress.Best, ranking));
    }
}
