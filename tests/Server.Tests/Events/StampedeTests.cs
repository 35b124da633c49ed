/*
 * Checks the event in which won battles fill a gauge until a boss appears. Each test begins the
 * event, adjusts the gauge, the tickets or the clock where needed, then fights or skips and reads
 * the outcome from the event page. Reading that page changes state, because a popup or an earned
 * reward is told in one answer only, so the number and order of calls to Top matter.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class StampedeTests : EventTestBase
{
    const int Quest = 1400001;
    const int Easy = Quest * 1000 + 1;
    const int Boss = Quest * 1000 + 11;
    const int Ticket = 26141;

    async Task<StampedeEventTopEntity> Top() =>
        (await Ask<StampedeEventTopRepository>(ApiName.StampedeEventTop, new StampedeEventRequest { quest_id = Quest })).result;

    /// <summary>The number of tickets that a player receives each day.</summary>
    static int Daily => EventTable.Get(Quest).TopUp.Single().Count;

    /// <summary>
    /// One win adds 10 to 30, as the first test asserts, so from 95 the next win is enough to bring
    /// the boss.
    /// </summary>
    void NearlyFill() => Arrange(call => call.VisitEvent(Quest).Gauge().Percentage = 95);

    [Fact]
    public async Task Wins_call_a_boss_who_keeps_its_wounds_and_pays_medals()
    {
        await Begin(Quest);
        await Start(Boss);
        AssertRefused();
        // A battle that leaves the enemy 1 HP is lost, so it neither moves the gauge nor costs a
        // ticket.
        await Fight(Easy, enemyHp: 1);
        Assert.Equal((0, Daily), ((await Top()).guerrilla_boss_gauge_percentage, Held(Ticket)));
        await Fight(Easy);
        Assert.InRange((await Top()).guerrilla_boss_gauge_percentage, 10, 30);

        NearlyFill();
        await Fight(Easy);
        Assert.Equal((1, 0), ((await Top()).valid_popup, (await Top()).valid_popup));
        await Fight(Boss, enemyHp: 500);
        await Fight(Easy);
        StampedeEventTopEntity top = await Top();
        StampedeStageListEntity boss = Assert.Single(top.stage_data[1].stage_list);
        Assert.Equal((Boss, 500, 0, 0), (boss.stage_id, boss.hp, boss.cost_item_data.item_id, top.valid_popup));
        BattleStartResultEntity setup = await Start(Boss);
        Assert.Equal((1, 500), (setup.guerrilla_boss_flag, setup.wave_list[0].enemy_team_hp));

        await Fight(Boss);
        top = await Top();
        Assert.Equal((0, 0), (top.guerrilla_boss_gauge_percentage, top.stage_data[1].stage_list.Length));
        Assert.Equal(Held(EventTable.Get(Quest).Items.Single()), top.acquisition_count);
        Assert.Single(top.get_reward_achieved_id_list);
        Assert.Empty((await Top()).get_reward_achieved_id_list);
    }

    [Fact]
    public async Task A_skip_stops_where_the_boss_comes_and_pays_only_so_far()
    {
        await Begin(Quest, cleared: 1);
        NearlyFill();
        BattleSkipResultEntity skip = (await Skip(Easy, runs: 10)).result;
        // The first of the ten runs fills the gauge, so nine are cancelled and one ticket is
        // spent. With the boss already there, the next ten all run, which makes Daily - 11 in the
        // end.
        Assert.Equal((1, 9, Daily - 1), (skip.valid_popup, skip.cancel_skip_count, Held(Ticket)));
        Assert.Equal(0, (await Top()).valid_popup);

        skip = (await Skip(Easy, runs: 10)).result;
        Assert.Equal((0, 0, Daily - 11), (skip.valid_popup, skip.cancel_skip_count, Held(Ticket)));
        await Skip(Boss, runs: 1);
        AssertRefused();
    }

    [Fact]
    public async Task A_boss_who_was_met_in_the_last_run_pays_nothing_in_this_one()
    {
        await Begin(Quest);
        NearlyFill();
        await Fight(Easy);
        BattleStartResultEntity battle = await Start(Boss);
        // The battle is still open when the clock passes into the next run, so its report arrives
        // too late to pay.
        Time.Now += TimeSpan.FromDays(14);
        Assert.Empty((await End(battle)).get_reward_list.drop);
        Assert.Equal(0, (await Top()).acquisition_count);
    }

    [Fact]
    public async Task A_refused_skip_leaves_the_gauge_and_a_new_run_empties_it()
    {
        await Begin(Quest, cleared: 1);
        NearlyFill();
        // No ticket is left after this, which is why the skip is refused.
        Arrange(call => call.Pay(Reward.Item(Ticket, call.Held(Ticket))));
        await Skip(Easy, runs: 1);
        AssertRefused();
        Assert.Equal(95, (await Top()).guerrilla_boss_gauge_percentage);
        Time.Now += TimeSpan.FromDays(14);
        Assert.Equal(0, (await Top()).guerrilla_boss_gauge_percentage);
    }
}
