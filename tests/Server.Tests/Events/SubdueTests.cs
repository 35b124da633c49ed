/*
 * Checks the event in which stages open one after another and a boss that was not beaten keeps its
 * lost HP. The tests begin the event with some stages already cleared, send battles, skips and
 * practice starts, and compare the event page before and after. The page tells news such as an
 * unlocked stage in one answer only, so the ladder test reads it exactly once per win. Moving the
 * clock by 14 days leads into the next run, where earlier progress no longer counts.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SubdueTests : EventTestBase
{
    const int Starfall = 300001;
    const int Harvest = 300002;
    const int Ticket = 26301;
    const int First = Starfall * 1000 + 1;
    const int Second = First + 1;
    const int Challenge = Starfall * 1000 + 101;

    async Task<SubdueEventTopEntity> Top(int quest = Starfall) =>
        (await Ask<SubdueEventTopRepository>(ApiName.SubdueEventTop, new SubdueEventRequest { quest_id = quest })).result;

    async Task<int> Tickets() => (await Top()).stage_list[0].stage_data.cost_item_data.have_count;

    [Fact]
    public async Task A_boss_keeps_its_wounds_until_it_is_beaten_or_another_is_fought()
    {
        await Begin(Starfall, 1, 2, 3);
        int coins = (await Top()).exchange_item_data.have_count;
        // The enemy keeps 100 HP, so this is a defeat, yet it still pays one reward and the boss
        // is remembered with those 100 HP.
        BattleEndBattleResultDataEntity lost = await Fight(Second, enemyHp: 100);
        Assert.Equal((1, 100), (lost.get_reward_list.drop.Length, lost.remain_boss_hp));
        // A challenge stage that is lost does not take the place of the remembered boss.
        await Fight(Challenge, enemyHp: 100);
        SubdueEventTopEntity top = await Top();
        Assert.Equal((Second, 100), (top.challenge_stage_id, top.stage_list[1].enemy_data.hp));
        Assert.True(top.exchange_item_data.have_count > coins);
        Assert.Equal(100, (await Start(Second)).wave_list[0].enemy_team_hp);

        // A practice battle on another stage leaves the wounded boss alone. The real start below
        // drops it: the id becomes -1 and its HP returns to the maximum.
        await Ask<BattleStartRepository>(ApiName.MockBattleStart, new BattleStartRequestEntity { stage_id = First, team_id = 1 });
        Assert.Equal(Second, (await Top()).challenge_stage_id);
        await Start(First);
        top = await Top();
        Assert.Equal((-1, top.stage_list[1].enemy_data.max_hp), (top.challenge_stage_id, top.stage_list[1].enemy_data.hp));
    }

    [Fact]
    public async Task Wins_lengthen_the_ladder_to_its_top_and_what_they_open_is_told_once()
    {
        const int LastTrophy = 6;
        await Begin(Starfall);
        // Trophies that the player already has would hide the moment at which the tenth win awards
        // this one.
        Arrange(call => call.Player.Get<TrophyBook>().Won.Clear());
        Arrange(call => call.Grant(Reward.Item(Ticket, 30)));
        for (int no = 1; no <= 10; no++)
        {
            await Fight(Starfall * 1000 + no);
            SubdueEventTopEntity top = await Top();
            // The list shows the beaten stages and the next one, up to ten: after win 3 there are
            // four, after win 10 still ten.
            Assert.Equal((Math.Min(no + 1, 10), -1), (top.stage_list.Length, top.subjugation_count));
            Assert.Equal((no >= 3, no == 3), (top.is_unlock_damage_challenge_stage > 0, top.is_first_view_damage_challenge_stage > 0));
            Assert.Equal(no == 10, Arrange(call => call.Player.Get<TrophyBook>().Won.ContainsKey(LastTrophy)));
            Assert.Equal(EventTable.Get(Starfall).Tracks[0].Steps.Any(step => step.Need == no), top.get_reward_achieved_ids.Length == 1);
        }
    }

    [Fact]
    public async Task A_battle_that_was_left_open_in_the_last_run_opens_nothing_in_this_one()
    {
        await Begin(Starfall, 1);
        BattleStartResultEntity battle = await Start(Second);
        Time.Now += TimeSpan.FromDays(14);
        await End(battle);
        Assert.Equal([First], (await Top()).stage_list.Select(stage => stage.stage_data.stage_id));
    }

    /// <summary>
    /// The values are the stage, the boost asked for, the boost given and the tickets paid. A boost
    /// of 4 costs only 3 tickets, an unknown boost of 1000 falls back to 1, and a challenge stage
    /// gives no boost and costs nothing.
    /// </summary>
    [Theory]
    [InlineData(First, 0, 1, 1)]
    [InlineData(First, 2, 2, 2)]
    [InlineData(First, 4, 4, 3)]
    [InlineData(First, 1000, 1, 1)]
    [InlineData(Challenge, 4, 1, 0)]
    public async Task A_boost_is_paid_in_tickets(int stage, int asked, int given, int paid)
    {
        await Begin(Starfall, 1, 2, 3);
        int held = await Tickets();
        Assert.Equal(given, (await Start(stage, asked)).boost_setting);
        Assert.Equal(held - paid, await Tickets());
    }

    [Fact]
    public async Task A_refused_start_leaves_the_half_beaten_boss_alone()
    {
        await Begin(Starfall, 1);
        await Fight(Second, enemyHp: 100);
        // Two tickets remain, one fewer than a boost of 4 costs, so the start must fail before it
        // touches the remembered boss.
        Arrange(call => call.Pay(Reward.Item(Ticket, call.Held(Ticket) - 2)));
        await Start(First, boost: 4);
        AssertRefused();
        Assert.Equal((Second, 2), ((await Top()).challenge_stage_id, await Tickets()));
    }

    [Fact]
    public async Task A_beaten_boss_can_be_skipped_and_all_players_count_with_the_clock()
    {
        await Begin(Harvest, 1);
        await Skip(Harvest * 1000 + 2, runs: 1);
        AssertRefused();
        int tickets = (await Top(Harvest)).stage_list[0].stage_data.cost_item_data.have_count;
        await Skip(Harvest * 1000 + 1, runs: 4);
        SubdueEventTopEntity top = await Top(Harvest);
        Assert.Equal((4, tickets - 4), (top.subjugation_count, top.stage_list[0].stage_data.cost_item_data.have_count));
        // Nobody fights during this hour, so the total of all players can only have grown with the
        // clock.
        Time.Now += TimeSpan.FromHours(1);
        Assert.True((await Top(Harvest)).all_subjugation_count > top.all_subjugation_count);
    }
}
