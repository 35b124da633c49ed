/*
 * Tests the solo raid, whose phases are released for one of five daily counts and fought round by
 * round, and whose challenge stage is played for a score and a rank. Begin marks the earlier
 * phases as cleared. The Start and End declared here add what the raid needs to those of the base
 * class: the kind of battle, the round, the rush and the preview of a score. Released bosses,
 * rounds and scores live on the server, so each test is one sequence whose order matters.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SoloRaidTests : EventTestBase
{
    const int Cup = 900001;
    const int Phase1 = Cup * 1000 + 1;
    const int Phase2 = Cup * 1000 + 2;
    const int Challenge = Cup * 1000 + 5;
    const int Medal = 26901;

    async Task<SoloRaidEventTopEntity> Top() =>
        (await Ask<SoloRaidEventTopRepository>(ApiName.SoloRaidEventTop, new SubdueEventRequest { quest_id = Cup })).result;

    async Task<SoloRaidStageDetailResultEntity> Detail(int stage) =>
        (
            await Ask<SoloRaidStageDetailRepository>(
                ApiName.SoloRaidEventStageDetail,
                new SoloRaidStageDetailRequestEntity { stage_id = stage }
            )
        ).result;

    Task Release(int stage) =>
        Ask<SoloRaidStageUnlockRepository>(ApiName.SoloRaidEventStageUnlock, new SoloRaidStageUnlockRequestEntity { stage_id = stage });

    Task Retire(int stage) =>
        Ask<SoloRaidEventTopRepository>(ApiName.SoloRaidEventStageRetire, new SoloRaidEventStageRetireRequest { stage_id = stage });

    /// <summary>
    /// Start with a stage alone calls the method of the base class. This one is for a practice
    /// battle or a chosen round.
    /// </summary>
    async Task<BattleStartResultEntity> Start(int stage, ApiName api, int round) =>
        (
            await Ask<BattleStartRepository>(
                api,
                new BattleStartRequestEntity
                {
                    stage_id = stage,
                    team_id = 1,
                    wave_count = round,
                }
            )
        ).result;

    /// <summary>
    /// Reports a single wave, since a round of the raid is one battle. It needs no setup, and the
    /// team's HP are a fixed number. The rush is what the tests vary to get a better or worse
    /// score.
    /// </summary>
    async Task<BattleEndBattleResultDataEntity> End(long enemyHp = 0, bool isPreview = false, bool retires = false, int rush = 0)
    {
        var report = new BattleEndRequestEntity { is_retire = retires.AsFlag(), is_score_result = isPreview.AsFlag() };
        (report.battle_data.player_team_hp, report.battle_data.max_rush) = (1_000_000, rush);
        report.battle_data.wave_result = [new BattleEndWaveResultEntity { enemy_team_hp = enemyHp, turn = 10 }];
        return (await Ask<BattleEndRepository>(ApiName.BattleEnd, report)).result.battle_result_data;
    }

    /// <summary>
    /// The request has already been sent when it is passed in. Awaiting it before the check makes
    /// sure that its own answer is judged.
    /// </summary>
    async Task Refused(Task request)
    {
        await request;
        AssertRefused();
    }

    [Fact]
    public async Task A_released_boss_keeps_its_wounds_until_it_is_retired_and_its_last_round_opens_the_next_phase()
    {
        await Begin(Cup, 1);
        await Refused(Start(Phase2));
        await Release(Phase2);
        // While one boss is released, the other phase can be neither released nor skipped,
        // although it is cleared.
        await Refused(Release(Phase1));
        await Refused(Skip(Phase1, 1));
        await Start(Phase2);
        await End(enemyHp: 100);
        Assert.Equal(100, (await Start(Phase2)).wave_list[0].enemy_team_hp);
        await End(enemyHp: 50, retires: true);
        // The retreat with 50 HP is ignored, so the 100 from the fight before remain. The release
        // has taken one of the five counts.
        Assert.Equal((100, 4), ((await Detail(Phase2)).enemy_hp, (await Top()).challenge_count));

        await Retire(Phase2);
        await Refused(Retire(Phase2));
        // Retiring gives the count back, so the same phase can be released again with a healed
        // boss.
        Assert.Equal(5, (await Top()).challenge_count);
        await Release(Phase2);
        BattleStartWaveListEntity healed = (await Start(Phase2)).wave_list[0];
        Assert.Equal(healed.max_enemy_team_hp, healed.enemy_team_hp);
        // The phase has two rounds, and the first brings no drops.
        Assert.Empty((await End()).get_reward_list.drop);
        // The request asks for round 1, but the server goes by the progress and starts round 2.
        Assert.Equal(2, (await Start(Phase2, ApiName.BattleStart, round: 1)).wave_list[0].wave);
        Assert.NotEmpty((await End()).get_reward_list.first_only);

        SoloRaidEventTopEntity top = await Top();
        Assert.Empty(top.challenge_stage);
        // Just the third stage is new: the last round of phase 2 has opened it.
        Assert.Equal([0, 0, 1, 0, 0], top.stage_list.Select(stage => stage.stage_data.is_first_view));
        Assert.All(top.stage_list[1].reward_list.first_only, reward => Assert.Equal(1, reward.is_receive));
    }

    [Fact]
    public async Task Skips_and_releases_share_the_days_counts_and_practice_changes_nothing()
    {
        await Begin(Cup, 1);
        await Refused(Skip(Phase2, 1));
        // Six runs are more than the day's five counts, and the request is refused as a whole. The
        // four runs below leave one count for the release.
        await Refused(Skip(Phase1, 6));
        await Skip(Phase1, 4);
        // Four runs with 10 to 25 medals each give this range.
        Assert.InRange(Held(Medal), 40, 100);
        await Release(Phase2);
        Assert.Equal((0, 1), ((await Top()).challenge_count, (await Detail(Phase2)).challenge_count));

        // The phase has two rounds, so there is no third to practise. The second can be chosen
        // without having won the first.
        await Refused(Start(Phase2, ApiName.MockBattleStart, round: 3));
        Assert.Equal(2, (await Start(Phase2, ApiName.MockBattleStart, round: 2)).wave_list[0].wave);
        await End();
        // The practised win leaves the real battle at round 1.
        Assert.Equal(1, (await Detail(Phase2)).wave_count);

        Time.Now += TimeSpan.FromDays(1);
        await Retire(Phase2);
        // The count is 5 and not 6: a boss retired on the next day adds nothing to the fresh
        // counts.
        Assert.Equal(5, (await Top()).challenge_count);
    }

    [Fact]
    public async Task A_score_counts_once_it_is_confirmed_and_a_worse_attempt_leaves_the_best()
    {
        await Begin(Cup, 1, 2);
        // The challenge needs no release, and asking for one is refused.
        await Refused(Release(Challenge));
        Assert.Equal("", (await Top()).stage_list[^1].my_ranking.rank_text);
        Assert.Equal([0, 0, 0, 0], (await Start(Challenge)).wave_score_list.Select(round => round.score));
        Assert.EndsWith("位", (await End(isPreview: true, rush: 90)).after_ranking);
        // The preview names a place, but its score isn't confirmed, so the top shows no place yet.
        Assert.Equal("～100%", (await Top()).stage_list[^1].my_ranking.rank_text);

        await Start(Challenge);
        await End(isPreview: true, rush: 20);
        int score = (await End(rush: 20)).stage_score;
        // The same report sent twice counts once: the next round is 2, not 3, and the best score
        // is that of one round.
        await End(rush: 20);
        SoloRaidStageDetailResultEntity detail = await Detail(Challenge);
        Assert.Equal((2, score), (detail.wave_count, detail.highest_score));

        await Retire(Challenge);
        await Start(Challenge);
        await End();
        SoloRaidEventStageListEntity stage = (await Top()).stage_list[^1];
        // The new attempt ends its first round without a rush, and the ranking still shows the
        // rounds of the better one.
        Assert.Equal((1, score), (stage.stage_data.challenge_count, stage.my_ranking.wave_list.Sum(round => round.score)));
    }

    [Fact]
    public async Task A_score_that_comes_after_the_end_is_refused_and_not_dropped_in_silence()
    {
        await Begin(Cup, 1, 2);
        await Start(Challenge);
        await End(isPreview: true);
        Time.Now += TimeSpan.FromDays(7);
        await Refused(End());
    }

    [Fact]
    public async Task The_seasoned_player_has_a_middling_rank_in_the_ended_raid_and_its_rewards_wait()
    {
        await SignIn();
        // The test calls no Begin, so the clock stays where signing in leaves it. Single demands
        // that exactly one raid isn't running then.
        SoloRaid ended = Arrange(call => SoloRaid.All.Single(raid => !call.VisitEvent(raid.Quest).IsRunning));
        var request = new SoloRaidEventRankingRequest { stage_id = ended.Challenge.Id };
        SoloRaidRankingEntity own = (await Ask<SoloRaidEventRankingRepository>(ApiName.SoloRaidEventRanking, request)).result.my_ranking;
        Assert.InRange(own.rank, 4, 30);
        Assert.Contains(Player.Get<PresentBook>().Waiting, present => present.Text.Contains($"（{own.rank_text}）"));
    }

    [Theory]
    [InlineData(7)]
    [InlineData(15)]
    public async Task The_rank_is_rewarded_once_after_the_end_however_late_the_player_comes(int days)
    {
        await Begin(Cup, 1, 2);
        // Four rounds complete the challenge, and a rush of 300 in each is enough for the first
        // place.
        for (int round = 0; round < 4; round++)
        {
            await Start(Challenge);
            await End(rush: 300);
        }
        var request = new SoloRaidEventRankingRequest { stage_id = Challenge };
        SoloRaidEventRankingResultEntity ranking = (
            await Ask<SoloRaidEventRankingRepository>(ApiName.SoloRaidEventRanking, request)
        ).result;
        Assert.Equal("1位", ranking.my_ranking.rank_text);
        Assert.True(ranking.ranking_list.Length > 30);

        Time.Now += TimeSpan.FromDays(days);
        await Ask<HomeDataRepository>(ApiName.HomeData);
        // The visit to the home screen pays the rank, in four presents that name it. The top must
        // not add to them.
        Assert.Equal(4, Rewards());
        await Top();
        Assert.Equal(4, Rewards());
        Assert.Equal("1位", Arrange(call => call.Player.Get<TrophyBook>().Won[SoloRaid.Of(Cup).WinnerTrophy].Ranking));
        await Refused(Start(Challenge));

        // The raid's last day can come again if the player flies to another time zone, or sets the clock back.
        DateTimeOffset now = Time.Now;
        DateOnly last = Arrange(call => call.RunOf(EventTable.Get(Cup).Period).Last);
        // Ties the first case to the calendar: seven days after the start is the day after the
        // run's last, and fifteen days is not.
        Assert.Equal(days == 7, DateOnly.FromDateTime(now.Date) == last.AddDays(1));
        if (days == 7)
        {
            // One day back is the last day of the run, on which the raid seems to run again.
            // Coming forward once more must not pay the rank a second time.
            Time.Now = now.AddDays(-1);
            await Top();
            Time.Now = now;
            await Ask<HomeDataRepository>(ApiName.HomeData);
            Assert.Equal(4, Rewards());
        }

        int Rewards() => Player.Get<PresentBook>().Waiting.Count(present => present.Text.Contains("（1位）"));
    }
}
