/*
 * Tests the mini collection, an event without battles of its own here: stages of the main quest
 * bring its points and lanterns. Begin moves the clock into a run, Fight or Skip plays the stage
 * Mastered, and Top reads the player's own track and the one shared with the residents. Rewards
 * are checked on the top screen or in the present box, depending on the track and on whether the
 * run is over.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class MiniCollectionTests : EventTestBase
{
    const int Quest = 800001;
    const int Mastered = 10001101;
    const int Lantern = 26801;

    async Task<MiniCollectionEventEntity> Top() =>
        (
            await Ask<MiniCollectionEventRepository>(ApiName.MiniCollectionEventTop, new MiniCollectionEventRequest { quest_id = Quest })
        ).result;

    [Fact]
    public async Task Main_stages_count_with_the_teams_bonus_while_it_runs()
    {
        await Begin(Quest);
        Arrange(call => call.Player.Get<TeamBook>().Set(TeamSet.Ordinary, 1, new Team([1002001], [])));
        // The character 1002001 brings 30%. The division drops the fraction for each run: a
        // stamina of 12 would give 15, and three runs 45, not 46.
        int each = MainQuestTable.Find(Mastered)!.Stage.Stamina * 130 / 100;
        // An enemy with 1 HP left is no win, so this fight adds nothing. The win and the two
        // skipped runs make the 3 below.
        await Fight(Mastered, enemyHp: 1);
        await Fight(Mastered);
        await Skip(Mastered, runs: 2);
        MiniCollectionEventEntity top = await Top();
        Assert.Equal((3 * each, 3 * each), (top.acquisition_count, Held(Lantern)));
        Assert.Equal([top.acquisition_reward_list[0].achieved_list[0].achieved_id], top.get_reward_achieved_ids);

        // The run is over after ten days, so another win leaves the count as it was.
        Time.Now += TimeSpan.FromDays(10);
        await Fight(Mastered);
        Assert.Equal(3 * each, (await Top()).acquisition_count);
    }

    [Fact]
    public async Task A_reached_reward_marks_the_event_until_it_is_visited()
    {
        await Begin(Quest);
        // Each visit to the top takes the mark away, so the test starts from a visited event and
        // sees the mark come from the win alone.
        await Top();
        Assert.Equal(0, await Mark());
        await Fight(Mastered);
        Assert.Equal(1, await Mark());
        await Top();
        Assert.Equal(0, await Mark());

        async Task<int> Mark() =>
            (await Ask<QuestEventListRepository>(ApiName.QuestEventList)).result.event_list.Single(row => row.quest_id == Quest).is_batch;
    }

    [Fact]
    public async Task The_bonus_is_that_of_the_team_that_has_fought()
    {
        await Begin(Quest);
        Arrange(call => call.Player.Get<TeamBook>().Set(TeamSet.Ordinary, 1, new Team([1001001], [])));
        BattleStartResultEntity battle = await Start(Mastered);
        // The team is swapped while the battle runs. The points must still follow 1001001, who was
        // in the team at the start.
        Arrange(call => call.Player.Get<TeamBook>().Set(TeamSet.Ordinary, 1, new Team([1002001], [])));
        await End(battle);
        int bonus = Arrange(call => call.WithSharedBonus(EventTable.Get(Quest)).Bonus.OfCharacter(1001001));
        Assert.Equal(MainQuestTable.Find(Mastered)!.Stage.Stamina * (100 + bonus) / 100, (await Top()).acquisition_count);
    }

    [Fact]
    public async Task The_sortie_screen_marks_the_bonuses_of_all_events_in_the_main_quest()
    {
        await Begin(Quest);
        int box = Arrange(call => call.MainQuestBox()!.Id);
        var answer = await Ask<TeamUnitListRepository>(ApiName.EventQuestCharaList, new QuestEventTeamListRequest { quest_id = box });
        Dictionary<int, int> marks = answer.result.unit_list.ToDictionary(unit => unit.unit_id, unit => unit.effect_rate);
        // Characters that the list leaves out are passed over. A mark may exceed the bonus of one
        // event, since a character can have bonuses in both.
        Assert.All(
            ((int[])[box, Quest]).SelectMany(each => EventTable.Get(each).Bonus.Characters).Where(each => marks.ContainsKey(each.Key)),
            each => Assert.True(marks[each.Key] >= each.Value)
        );
        BattleEndBattleResultDataEntity result = await Fight(Mastered);
        Assert.Contains(result.get_reward_list.drop, drop => drop is { reward_id: Lantern, is_effect: 1 });
    }

    [Fact]
    public async Task The_residents_finish_the_shared_track_whose_rewards_come_as_presents()
    {
        await Begin(Quest);
        MiniCollectionEventEntity early = await Top();
        // The first type is the next reward of the player's own track, the second that of the
        // shared one. Once the shared track is finished, just 5 is left.
        Assert.Equal([5, 6], early.next_reward.Select(next => next.achieved_reward_type));
        Time.Now += TimeSpan.FromHours(1);
        // The player has not fought, so the hour alone has to raise the shared count.
        Assert.True((await Top()).all_acquisition_count > early.all_acquisition_count);

        Time.Now += TimeSpan.FromDays(9);
        MiniCollectionEventEntity late = await Top();
        Assert.All(late.acquisition_reward_list[1].achieved_list, step => Assert.Equal(1, step.is_get));
        Assert.Equal(5, Assert.Single(late.next_reward).achieved_reward_type);
        // The player has earned nothing, and the shared rewards went to the present box, so the
        // top has none to announce.
        Assert.Empty(late.get_reward_achieved_ids);
        Assert.Equal(
            late.acquisition_reward_list[1].achieved_list.Select(step => step.reward_id),
            Arrange(call => call.Player.Get<PresentBook>().Waiting.Where(present => present.Text.Contains("全体報酬")))
                .Select(present => present.Reward.Id)
        );
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task What_nobody_has_come_for_comes_to_the_present_box_once_the_next_run_has_begun(bool comesHome)
    {
        GameEvent of = EventTable.Get(Quest);
        await Begin(Quest);
        await Fight(Mastered);
        // The clock already stands in a run, so Next gives the following one. Its first minute is
        // enough to close the old run.
        Time.Now = new DateTimeOffset(Arrange(call => call.VisitEvent(Quest).Run.Next()).FirstMinute, Time.Now.Offset);
        // The second visit proves that the leftovers are handed over once, as the list of presents
        // must not grow.
        for (int visits = 0; visits < 2; visits++)
        {
            await Visit();
            Assert.Equal(
                [of.Tracks[0].Steps[0].Reward, .. of.Tracks[1].Steps.Select(step => step.Reward)],
                Arrange(call => call.Player.Get<PresentBook>().Waiting.Where(present => present.Text == $"「{of.Name}」の未受取報酬"))
                    .Select(present => present.Reward)
            );
        }

        // The answers have different types and neither is read, so both are returned as a plain
        // Task.
        Task Visit() => comesHome ? Ask<HomeDataRepository>(ApiName.HomeData) : Top();
    }
}
