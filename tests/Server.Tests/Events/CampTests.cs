/*
 * Tests the camp, where a boss is released for one of the day's counts, gets up to three tries,
 * and is then beaten, lost or let go, while an insurance counter grows. The tests that play call
 * Enter first, which leaves the clock at noon of a camp day with a saved team. After that the
 * order of requests matters, because each one builds on the state that the one before left on the
 * server. Expected counts start from Daily and lose one for each release or skipped run.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class CampTests : EventTestBase
{
    const int Humans = 30001;
    /// <summary>
    /// A stage id is the quest id times 1000 plus the stage's number, so this is 30001001.
    /// </summary>
    const int Easy = Humans * 1000 + 1;
    const int Hard = Humans * 1000 + 4;
    const int Proof = 26031;

    async Task Enter()
    {
        await SignIn();
        await Ask<QuestCampTopRepository>(ApiName.CampTop);
        AssertRefused();
        // The refusal has to be checked before the win and the clock are arranged, for afterwards
        // the tests expect the top to answer.
        Arrange(call => call.Clear(call.WinOf(MainQuestTable.Find(10003105)!, rank: 3)));
        Time.Now = new DateTimeOffset(Arrange(call => call.RunOf("camp-humans").Next()).FirstMinute.AddHours(12), Time.Now.Offset);
        await Ask<TeamAutoRepository>(ApiName.CampAutoTeamUpdate, new CampTeamAutoRequestEntity { team_id = 1, is_effect = 1 });
    }

    /// <summary>
    /// Single also makes the tests fail if the first camp has no top-up or several, as the count
    /// would then be ambiguous.
    /// </summary>
    static int Daily => EventTable.Of(EventKind.Camp).First().TopUp.Single().Count;

    /// <summary>
    /// Retiring a boss answers with the same type as the top screen, so its call can be passed as
    /// the name.
    /// </summary>
    async Task<QuestCampTopEntity> Top(ApiName name = ApiName.CampTop) => (await Ask<QuestCampTopRepository>(name)).result;

    Task Release(int stage) =>
        Ask<QuestCampStageUnlockRepository>(ApiName.CampStageUnlock, new QuestCampStageUnlockRequest { stage_id = stage });

    [Fact]
    public async Task A_released_boss_keeps_its_hp_for_three_tries_and_locks_the_others()
    {
        await Enter();
        await Start(Hard);
        AssertRefused();
        await Release(Hard);
        await Release(Easy);
        AssertRefused();
        // A retreat costs no try, so all three remain, and the 5 HP it reports are not kept
        // either.
        Assert.Equal(3, (await Fight(Hard, enemyHp: 5, retires: true)).remain_challenge_count);
        Assert.Equal(2, (await Fight(Hard, enemyHp: 700)).remain_challenge_count);
        QuestCampTopEntity top = await Top();
        // The three released tries cost a single count, taken at the release: hence Daily - 1
        // after two fights.
        Assert.Equal((1, Daily - 1, 700), (top.retire_flg, top.cost_item_data.have_count, top.stage_list[0].hp));
        Assert.Equal(1, (await Ask<HomeDataRepository>(ApiName.HomeData)).result.footer_data.camp_quest_batch);
        // The rows run from the hardest stage to the easiest, so Hard is the first and Easy the
        // last.
        Assert.Equal([(1, 2), (0, 2), (0, 2), (0, 2)], top.stage_list.Select(row => (row.is_unlock, row.challenge_count)));
        Assert.Equal(700, (await Start(Hard)).wave_list[0].enemy_team_hp);

        Assert.Equal(600, (await Fight(Hard, enemyHp: 600)).remain_boss_hp);
        // This is the third counted try after 700 and 600. The boss is gone with it, so 0 HP
        // remain although the report says 500.
        Assert.Equal(0, (await Fight(Hard, enemyHp: 500)).remain_boss_hp);
        top = await Top();
        Assert.Equal((0, 1, top.stage_list[0].max_hp), (top.retire_flg, top.insurance_count, top.stage_list[0].hp));

        await Release(Hard);
        // The battle starts before midnight and ends after it. By then the boss has left, so
        // nothing remains to fight.
        BattleStartResultEntity lateFight = await Start(Hard);
        Time.Now += TimeSpan.FromDays(1);
        BattleEndBattleResultDataEntity late = await End(lateFight, enemyHp: 500);
        Assert.Equal((0, 0), (late.remain_boss_hp, late.remain_challenge_count));
    }

    [Fact]
    public async Task A_win_opens_the_skip_for_the_day_whatever_the_teams_that_the_top_does_not_show()
    {
        await Enter();
        await Skip(Easy, 1);
        AssertRefused();
        await Release(Easy);
        await Fight(Easy);
        await Ask<TeamAutoRepository>(ApiName.CampAutoTeamUpdate, new CampTeamAutoRequestEntity { team_id = 2 });
        Arrange(call =>
        {
            var book = call.Player.Get<TeamBook>();
            // The skip must not depend on a usable team: the first is emptied, and the second has
            // a borrowed sister although today's rentals are used up.
            book.Teams["camp 1"] = Team.Empty;
            book.Teams["camp 2"] = book.Teams["camp 2"] with { Sisters = [new(SisterRentals.Values.Sisters[0].Id, IsBorrowed: true)] };
            book.Rentals.Add(call.Today, SisterRentals.Values.PerDay);
        });
        // The release has taken one count, so Daily runs are one too many and Daily - 1 are just
        // enough.
        await Skip(Easy, Daily);
        AssertRefused();
        Assert.NotEmpty((await Skip(Easy, Daily - 1)).result.drop_reward_list);
        QuestCampTopEntity top = await Top();
        Assert.Equal((0, 1, 0), (top.cost_item_data.have_count, top.stage_list[^1].is_skip, top.insurance_count));
        await Release(Easy);
        AssertRefused();

        Time.Now += TimeSpan.FromDays(4);
        top = await Top();
        // Unused days don't add up: after four days the count is Daily again, and the win no
        // longer opens the skip.
        Assert.Equal((Daily, 0, 0), (top.cost_item_data.have_count, top.stage_list[^1].is_skip, top.is_first_view));
    }

    [Fact]
    public async Task A_released_boss_is_not_skipped_and_one_who_was_let_go_brings_nothing()
    {
        await Enter();
        await Release(Easy);
        await Fight(Easy);
        await Release(Easy);
        await Skip(Easy, 1);
        AssertRefused();
        BattleStartResultEntity battle = await Start(Easy);
        // The boss is let go between the start and the end of the battle, so the reported win
        // finds no boss to pay for.
        await Top(ApiName.CampStageRetire);
        Assert.Empty((await End(battle)).get_reward_list.drop);
    }

    [Fact]
    public async Task The_insurance_counts_bosses_who_were_fought_and_midnights_and_pays_once()
    {
        await Enter();
        // The first boss is let go without a fight and leaves the insurance at 0. The next two are
        // fought first and raise it to 1 and 2.
        foreach (int count in (int[])[0, 1, 2])
        {
            await Release(Easy);
            if (count > 0)
                await Fight(Easy, enemyHp: 500);
            QuestCampTopEntity retired = await Top(ApiName.CampStageRetire);
            Assert.Equal((count, Daily - 1 - count), (retired.insurance_count, retired.cost_item_data.have_count));
        }
        await Top(ApiName.CampStageRetire);
        AssertRefused();
        // The fourth release needs a Daily of at least 4. This boss isn't fought, but the midnight
        // raises the insurance from 2 to its maximum of 3.
        await Release(Easy);
        List<(int, int, int, bool)> days = [];
        for (int day = 1; day <= 3; day++)
        {
            Time.Now += TimeSpan.FromDays(1);
            QuestCampTopEntity top = await Top();
            days.Add((top.quest_type, top.max_insurance_count, top.get_reward_list.drop.Length, top.escaped_boss_name != ""));
        }
        Assert.Equal([(301, 3, 2, true), (302, 3, 0, false), (303, -1, 0, false)], days);
        // Three visits on three days have to leave the amount of one payment.
        Assert.Equal(CampRules.Values.Insurance.Single(reward => reward.Id == Proof).Count, Arrange(call => call.Held(Proof)));
        await Release(Easy);
        AssertRefused();
    }

    /// <summary>Each character has one more day with a bonus: the day on which all camps meet.</summary>
    [Fact]
    public void Everyone_has_a_bonus_on_the_day_of_each_of_their_camps() =>
        Assert.All(CharacterTable.All, who =>
            Assert.Equal(who.Camps.Length + 1, EventTable.Of(EventKind.Camp).Count(day => day.Bonus.OfCharacter(who.Id) > 0))
        );
}
