using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Everybody with a score in one run of a solo raid, residents and accounts, with the best first.</summary>
public sealed class SoloRaidRanking
{
    /// <summary>
    /// Residents' rounds start at about this score, slightly above that of a narrow win. A team with the recommended power scores about
    /// 7,000.
    /// </summary>
    const int LeastPoints = 3600;
    const int PointsForZeal = 10;
    const int PointsForEffort = 7000;

    sealed record Standing(Person Who, int[] Scores);

    readonly Call call;
    readonly SoloRaid raid;
    readonly Run run;
    readonly Standing own;
    readonly Standing[] ranked;
    readonly bool hasEntered;

    /// <param name="attempt">The attempt with which the calling player is ranked.</param>
    public SoloRaidRanking(Call call, SoloRaid raid, Run run, ScoredRound[] attempt, bool hasEntered)
    {
        this.call = call;
        this.raid = raid;
        this.run = run;
        this.hasEntered = hasEntered;
        own = new(call.FindPerson(call.Player.OpenId)!, [.. attempt.Select(round => round.Score)]);
        ranked =
        [
            .. call.Everybody()
                .Select(who => who.OpenId == own.Who.OpenId ? own : new Standing(who, ScoresOf(who)))
                .Where(each => each.Scores.Length > 0)
                .OrderByDescending(each => each.Scores.Sum()),
        ];
    }

    /// <summary>The rank of the calling player; 0 without a score.</summary>
    public int Rank => Array.IndexOf(ranked, own) + 1;

    public string RankText => Rank > 0 ? $"{Rank}位" : Band?.Text ?? "";

    /// <summary>The band of the calling player; null if they have not entered.</summary>
    public RankBand? Band =>
        Rank > 0 ? raid.Bands.First(band => Rank <= band.LastRank(ranked.Length))
        : hasEntered ? raid.Bands[^1]
        : null;

    int[] ScoresOf(Person who)
    {
        if (who.Resident is not { } resident)
        {
            PerRun<SoloRaidProgress>? kept = who.Account!.Get<SoloRaidBook>().Runs.GetValueOrDefault(raid.Quest);
            return kept?.Number == run.Number ? [.. kept.Value.Best.Select(round => round.Score)] : [];
        }

        // Nobody's score changes while they are away, or after the end.
        DateTimeOffset lastMinute = call.EndOf(run.Last).AddMinutes(-1);
        DateTimeOffset played = resident.LastSeen(call.Now < lastMinute ? call.Now : lastMinute);
        if (played.DateTime < run.FirstMinute)
            return [];
        var luck = new Random(resident.Id ^ raid.Quest ^ run.Number);
        double usual = LeastPoints + PointsForZeal * resident.Zeal + PointsForEffort * resident.Effort(run, played);
        return [.. raid.RoundsOf(raid.Challenge).Select(_ => (int)(usual * (0.85 + 0.3 * luck.NextDouble())))];
    }

    public SoloRaidRankingEntity[] Rows() => [.. ranked.Select((each, place) => Row(each, place + 1, $"{place + 1}位"))];

    public SoloRaidRankingEntity OwnRow() => Row(own, Rank, RankText);

    public SoloRaidEventRankingEntity Summary() =>
        new()
        {
            reward_receive_start_date = TimeText.Shown(run.LastMinute.AddMinutes(1)),
            rank = Rank,
            rank_text = RankText,
            rank_reward_list = [.. (Band?.Rewards ?? []).Select(Prize)],
            reward_data = Bands(),
        };

    /// <summary>The bands, each with the scores of its last player.</summary>
    public SoloRaidEventRankingRewardEntity[] Bands() =>
        [
            .. raid.Bands.Select(band => new SoloRaidEventRankingRewardEntity
            {
                rank = band.Rank,
                rank_text = band.Text,
                reward_list = [.. band.Rewards.Select(Prize)],
                wave_score_list = Sheet(ranked.ElementAtOrDefault(band.LastRank(ranked.Length) - 1)?.Scores ?? []),
            }),
        ];

    public static SoloRaidRoundScoreEntity[] Sheet(IEnumerable<int> scores) =>
        [.. scores.Select((score, place) => new SoloRaidRoundScoreEntity { wave = place + 1, score = score })];

    static SoloRaidRankingEntity Row(Standing standing, int rank, string text) =>
        new()
        {
            rank = rank,
            rank_text = text,
            user_nm = standing.Who.Name,
            user_rank = standing.Who.Rank,
            open_id = standing.Who.OpenId,
            profile_unit = standing.Who.AsIcon(),
            wave_list = Sheet(standing.Scores),
        };

    SoloRaidEventRewardEntity Prize(Reward reward)
    {
        Description thing = call.DescribePrize(reward);
        return new()
        {
            reward_type = thing.Type,
            reward_id = thing.Id,
            reward_name = thing.Name,
            reward_count = thing.Count,
            have_count = thing.Held,
            illust_id = thing.Illust,
            rarity = thing.Rarity,
            detail = thing.Text,
        };
    }
}
