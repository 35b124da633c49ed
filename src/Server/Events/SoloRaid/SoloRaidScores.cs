using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The scores of the challenge stage. The score of a won round is first shown as a preview, and counts when the player has confirmed it.
/// </summary>
static class SoloRaidScores
{
    /// <summary>All rounds of the challenge stage, with 0 for those that have not been fought yet.</summary>
    public static SoloRaidRoundScoreEntity[] Sheet(this SoloRaid raid, ScoredRound[] attempt) =>
        SoloRaidRanking.Sheet(raid.RoundsOf(raid.Challenge).Select((_, place) => attempt.ElementAtOrDefault(place)?.Score ?? 0));

    public static int Total(this ScoredRound[] attempt) => attempt.Sum(round => round.Score);

    /// <summary>Adds the ranking with a won round to the result, and saves the score unless it is a preview.</summary>
    public static void Score(this SoloRaidVisit visit, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        var (call, progress) = (visit.Call, visit.Progress);
        ScoredRound[] attempt = [.. progress.Attempt, new(result.score_detail, TrophyTeam.Of(call, battle.Start.Formed))];
        ScoredRound[] best = attempt.Total() > progress.Best.Total() ? attempt : progress.Best;
        SoloRaidRanking ranking = visit.Ranking(best);
        Compare(visit, attempt, result);
        (result.before_ranking, result.after_ranking) = (progress.Best.Length > 0 ? visit.Ranking().RankText : "", ranking.RankText);
        (result.ranking_data, result.my_ranking) = (ranking.Summary(), ranking.OwnRow());
        if (battle.IsPreview)
            return;

        EventStage stage = visit.Raid.Challenge;
        (progress.Attempt, progress.Best) = (attempt, best);
        call.Did(DeedKind.RaidScoreFixed, stage.Id);
        if (!visit.Advance(stage))
            return;
        visit.Visit.Progress.Stages.Note(stage.Id, rank: 1, attempt.Total());
        call.Did(DeedKind.StageCleared, stage.Id);
        call.AwardTrophy(visit.Raid.FinisherTrophy, FeatOf(best, ranking));
    }

    static void Compare(SoloRaidVisit visit, ScoredRound[] attempt, BattleEndBattleResultDataEntity result)
    {
        ScoredRound? record = visit.Progress.Best.ElementAtOrDefault(attempt.Length - 1);
        result.high_score_detail = record?.Rows ?? [];
        result.highest_score = Math.Max(record?.Score ?? 0, result.stage_score);
        result.is_highest_score = (result.stage_score > (record?.Score ?? 0)).AsFlag();
        (result.wave_score_list, result.wave_high_score_list) = (Rounds(attempt), Rounds(visit.Progress.Best));
        result.reset_date = TimeText.Exact(visit.Call.Today.AddDays(1).ToDateTime(TimeOnly.MinValue));

        BattleEndWaveScoreList[] Rounds(ScoredRound[] rounds) =>
            [.. visit.Raid.Sheet(rounds).Select(round => new BattleEndWaveScoreList { wave = round.wave, score = round.score })];
    }

    public static TrophyFeat FeatOf(ScoredRound[] attempt, SoloRaidRanking ranking) =>
        new()
        {
            Score = attempt.Total(),
            Ranking = ranking.RankText,
            Rounds =
            [
                .. attempt.Select(round => new TrophyRound(
                    [.. round.Rows.Select(row => new TrophyLine(BattleReport.TitleOf(row), row.point))],
                    [round.Team]
                )),
            ],
        };
}
