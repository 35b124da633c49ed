/*
 * Checks the rules that events share: how runs begin and end, what is refused, how stories are
 * announced, and how drops and damage steps are paid. Most tests call Begin for the story event
 * Moon or the boss rush Clock, play stages through the base class, and compare the next top screen
 * with the state before. Two tests go through the whole calendar or the event table instead and so
 * guard the data as well. The clock is moved by whole days to end a run or to reach the next.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of what all kinds of events have in common, with a story event and a boss rush.</summary>
public sealed class SharedEventTests : EventTestBase
{
    const int Moon = 200001;
    const int Clock = 600003;
    const int Coin = 26001;
    const int Ticket = 26003;
    /// <summary>
    /// Stage ids are the quest id times 1000 plus a number, here 200001304.
    /// </summary>
    const int Special = Moon * 1000 + 304;
    const int Challenge = Clock * 1000 + 201;

    async Task<StoryEventTopEntity> Top(int quest = Moon) =>
        (await Ask<StoryEventTopRepository>(ApiName.StoryEventTop, new StoryEventRequest { quest_id = quest })).result;

    [Fact]
    public async Task On_every_day_each_kind_runs_and_some_event_has_ended()
    {
        await SignIn();
        for (int day = 0; day < 28; day++, Time.Now += TimeSpan.FromDays(1))
        {
            QuestEventDataEntity[] rows = (await Ask<QuestEventListRepository>(ApiName.QuestEventList)).result.event_list;
            // The last row is the arena, which is left out here and checked by itself. Among the
            // others, each kind that is listed needs at least one running event.
            Assert.All(rows[..^1].GroupBy(row => row.quest_type), kind => Assert.Contains(kind, row => row.event_status == 1));
            Assert.Contains(rows, row => row.event_status == 2);
            // The arena is only announced, so its row shows neither a condition nor an end.
            Assert.Equal(
                ((int)EventKind.Versus, 1, 0, ""),
                (rows[^1].quest_type, rows[^1].is_unlock, rows[^1].event_status, rows[^1].end_date_text)
            );
        }
    }

    /// <summary>The calls that open the top screens.</summary>
    static readonly Dictionary<EventKind, ApiName> tops = new()
    {
        [EventKind.Story] = ApiName.StoryEventTop,
        [EventKind.Subdue] = ApiName.SubdueEventTop,
        [EventKind.Box] = ApiName.BoxGachaEventTop,
        [EventKind.BossRush] = ApiName.BossRushEventTop,
        [EventKind.Theme] = ApiName.ThemeEventTop,
        [EventKind.MiniCollection] = ApiName.MiniCollectionEventTop,
        [EventKind.WorldRaid] = ApiName.WorldRaidEventTop,
        [EventKind.SoloRaid] = ApiName.SoloRaidEventTop,
        [EventKind.Weekly] = ApiName.EnchantQuestTop,
        [EventKind.Stampede] = ApiName.StampedeEventTop,
    };

    /// <summary>An event also needs rows in tables of its kind, such as World/Themes.</summary>
    [Fact]
    public async Task Every_event_opens_on_its_first_day()
    {
        var problems = new List<string>();
        // Problems are collected, so one run of the test names all broken events and not just the
        // first. Kinds without an entry in tops are passed over.
        foreach (GameEvent of in EventTable.All.Where(each => tops.ContainsKey(each.Kind)))
        {
            await Begin(of.Id);
            // One request type serves all kinds, as the quest id is all that is filled in.
            await Ask<CommonRepository>(tops[of.Kind], new StoryEventRequest { quest_id = of.Id });
            if (Envelope.code != 1000)
                problems.Add($"{of.Id} {of.Name} can't be opened: {Server.Faults.LastOrDefault()?.GetBaseException().Message}");
            // An event without an exchange is fine. If there is one, it has to follow the same
            // period, or the two would open and close at different times.
            if (ShopTable.Find(of.Shop) is { } shop && shop.Period != of.Period)
                problems.Add($"{of.Id} {of.Name} has the \"period\" {of.Period}, and its exchange {shop.Period}.");
        }
        // The problems already contain the crashes.
        ExpectsCrash = Server.Faults.Count > 0;
        Assert.True(problems.Count == 0, string.Join('\n', problems));
        // An episode that waits for a missing stage could not be opened by winning it. Those with
        // 0 wait for none.
        Assert.All(EpisodeTable.All.Where(episode => episode.EventStage > 0), episode =>
            Assert.True(
                EventTable.FindStage(episode.EventStage) is not null,
                $"{episode.Id} {episode.Title} waits for the stage {episode.EventStage}, which doesn't exist."
            )
        );
    }

    [Fact]
    public async Task A_run_begins_with_its_first_view_and_without_progress_but_items_stay()
    {
        await Begin(Moon);
        Assert.Equal((1, "event_2", "Event0201"), Opening(await Top()));
        // The id has to be read while the opening is still offered, because the top no longer
        // names it once its end is saved.
        int opening = (await Top()).play_scenario.adv_id;
        await Ask<PlayStoryRepository>(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = opening });
        // The opening has been started, but it is offered again until its end is saved.
        Assert.Equal((1, "event_2", "Event0201"), Opening(await Top()));
        await Ask<StorySaveDataRepository>(ApiName.StoryDataSave, new StorySaveDataRequest { adv_id = opening });
        await Fight(Moon * 1000 + 101);
        StoryEventTopEntity second = await Top();
        Assert.Equal((0, "", ""), Opening(second));
        // The locked stage stands first. The win at 101 has brought a third row, and without
        // progress the next run shows two again.
        Assert.Equal([0, 1, 1], second.normal_stage_list[0].stage_list.Select(stage => stage.is_unlock));
        Assert.Equal(1, second.mission_batch);

        // Fourteen days later the next run has begun. It counts as a first view again, but the
        // opening that has been read is not offered a second time.
        Time.Now += TimeSpan.FromDays(14);
        StoryEventTopEntity next = await Top();
        Assert.Equal((1, "event_2", ""), Opening(next));
        Assert.Equal((0, 2), (next.mission_batch, next.normal_stage_list[0].stage_list.Length));
        // The coins from the win at 101 are the one thing here that outlasts the run.
        Assert.Equal(second.event_item_data_list[0].have_count, next.event_item_data_list[0].have_count);

        static (int, string, string) Opening(StoryEventTopEntity top) =>
            (top.is_first_view, top.still_illust_id, top.play_scenario.adv_label_name);
    }

    [Fact]
    public async Task An_interrupted_opening_stays_in_the_library_after_the_run()
    {
        await Begin(Moon);
        int opening = (await Top()).play_scenario.adv_id;
        await Ask<PlayStoryRepository>(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = opening });
        // The opening was started but its end never saved. Even so, the chapter must be found in
        // the library when the run is over.
        Time.Now += TimeSpan.FromDays(14);
        EventStoryChapterEntity[] stories = (await Ask<EventStoryListRepository>(ApiName.StoryEventList)).result.event_list;
        Assert.Contains(stories, story => story.quest_id == Moon);
    }

    [Fact]
    public async Task Episodes_and_stories_that_stages_open_are_announced_once()
    {
        // Stages 103 and 106 are left out, so that the two fights below are what opens the episode
        // and the story.
        await Begin(Moon, 101, 102, 104, 105);
        int opening = (await Top()).play_scenario.adv_id;
        await Ask<PlayStoryRepository>(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = opening });
        // An opening that isn't read to its end would be offered again on each visit, so it is
        // finished before the announcements are counted.
        await Ask<StorySaveDataRepository>(ApiName.StoryDataSave, new StorySaveDataRequest { adv_id = opening });
        await Fight(Moon * 1000 + 103);
        await Fight(Moon * 1000 + 106);
        // The client can't announce episodes and stories together, so the server sends them one after the other. The third time, nothing is
        // left.
        List<(int, int)> told = [];
        for (int visit = 0; visit < 3; visit++)
        {
            StoryEventTopEntity top = await Top();
            Assert.Equal(1, top.normal_stage_list[1].is_unlock);
            // A pair holds the episode and the story of one visit, with 0 for none.
            // SingleOrDefault also fails if one visit announces two of a kind.
            told.Add((top.unlock_scenario_list.SingleOrDefault()?.adv_id ?? 0, top.unlock_adv_group_list.SingleOrDefault()?.quest_id ?? 0));
        }
        Assert.Equal([(2000202, 0), (0, 200005), (0, 0)], told);
    }

    [Fact]
    public async Task Drops_grow_by_the_rates_that_the_team_list_shows_but_those_of_bosses_do_not()
    {
        await Begin(Moon, 102);
        Arrange(call =>
        {
            call.Grant(Reward.Character(1013001), Reward.Sister(2001001));
            call.SaveTeam(TeamSet.Ordinary, 1, new Team([1013001, 1001001], [new(2001001)]));
        });
        var request = new QuestEventTeamListRequest { quest_id = Moon };
        TeamListItemEntity team = (await Ask<TeamListRepository>(ApiName.EventQuestTeamList, request)).result.team_list[0];
        Assert.Equal([50, 0, 20], [.. team.unit_list.Select(unit => unit.effect_rate), team.sister_unit_list[0].effect_rate]);
        // The bonuses of the characters and the sister add up to 70%.
        int coins = CoinsOf(101) * 17 / 10;
        await Fight(Moon * 1000 + 101);
        Assert.Equal(coins, Held(Coin));
        await Skip(Moon * 1000 + 101, runs: 2);
        Assert.Equal(3 * coins, Held(Coin));
        Arrange(call => call.Grant(Reward.Item(Ticket)));
        await Fight(Moon * 1000 + 301);
        // The same team fights the boss at 301, but its coins come without the 70%.
        Assert.Equal(3 * coins + CoinsOf(301), Held(Coin));

        // StageAt takes the number within the event, such as 101, while Fight and Skip take the
        // full id.
        static int CoinsOf(int stage) => EventTable.Get(Moon).StageAt(stage).Drops.Single(drop => drop.Thing.Id == Coin).Thing.Count;
    }

    [Fact]
    public async Task The_special_boss_takes_a_ticket_and_keeps_its_wounds_until_it_is_beaten()
    {
        await Begin(Moon, 101, 102, 301);
        // Without a ticket the stage can't be started, although the stages before it count as
        // cleared.
        await Start(Special);
        AssertRefused();
        Arrange(call => call.Grant(Reward.Item(Ticket, 4)));
        await Fight(Special, enemyHp: 500);
        // The retreat changes neither the boss nor the tickets: of four, one has gone to the fight
        // before, and 3 are left.
        await Fight(Special, enemyHp: 9, retires: true);
        Assert.Equal((500, 3), ((await Top()).boss_stage_data.stage_list[0].hp, Held(Ticket)));
        // A report of more HP than the boss had does not heal it, so the next start still shows
        // 500.
        await Fight(Special, enemyHp: 9000);
        Assert.Equal(500, (await Start(Special)).wave_list[0].enemy_team_hp);
        await Fight(Special);
        EventBossStageListEntity boss = (await Top()).boss_stage_data.stage_list[0];
        // The four tickets went to the fights with 500 and 9000, to the start without an end, and
        // to the win. The beaten boss is back at full HP.
        Assert.Equal((boss.max_hp, 1, 0), (boss.hp, boss.is_clear, Held(Ticket)));
    }

    [Fact]
    public async Task What_is_unknown_locked_or_over_is_refused_but_an_ended_top_and_its_missions_answer()
    {
        await Begin(Moon);
        await Fight(Moon * 1000 + 101);
        // The requests are wrapped in functions so that each is sent in its own turn, and the
        // check after it sees its own answer.
        foreach (
            Func<Task> wrong in new Func<Task>[]
            {
                () => Top(7),
                () => Top(Clock),
                () => Start(Moon * 1000 + 103),
                () => Skip(Moon * 1000 + 102, 1),
            }
        )
        {
            await wrong();
            AssertRefused();
        }
        Time.Now += TimeSpan.FromDays(10);
        await Start(Moon * 1000 + 101);
        AssertRefused();
        await Skip(Moon * 1000 + 101, runs: 1);
        AssertRefused();
        // The ended event still answers with the status 2, so that the missions of the run can be
        // paid. The request below names no mission and gets what is waiting.
        Assert.Equal(2, (await Top()).event_status);
        var all = new EventQuestMissionReciveRequest { quest_id = Moon };
        Assert.NotEmpty((await Ask<EventQuestMissionReciveRepository>(ApiName.StoryEventMissionRecive, all)).result.reward_list);
    }

    [Fact]
    public async Task A_damage_step_is_paid_once_and_its_list_belongs_to_the_stage_in_its_place()
    {
        await Begin(Clock, 101);
        long second = EventTable.FindStage(Challenge)!.Steps[1].Need;
        // A damage equal to the need of the second step reaches the first two steps at once, hence
        // two rewards. The limit itself counts as reached.
        BattleEndBattleResultDataEntity best = await Fight(Challenge, damage: second);
        Assert.Equal((2, 1, 1), (best.get_reward_list.drop.Length, best.is_highest_total_damage, best.is_highest_hp_step));
        // A retreat is worth nothing, even with a hundred times the damage. The best value below
        // is still that of the first fight.
        await Fight(Challenge, damage: 100 * second, retires: true);
        Assert.Empty((await Fight(Challenge, damage: second - 1)).get_reward_list.drop);
        Assert.Empty((await Fight(Challenge, damage: second)).get_reward_list.drop);

        var request = new BossRushEventRequest { quest_id = Clock };
        BossRushStageDataEntity tab = (await Ask<BossRushEventTopRepository>(ApiName.BossRushEventTop, request)).result.stage_data[1];
        // The challenge is the third stage of its tab, so its rewards are the third list. The
        // other two stages stay at 0.
        Assert.Equal([0, 0, second], tab.stage_list.Select(stage => stage.highest_total_damage));
        // The steps run from the highest need to the lowest, so the two that are reached are the
        // last.
        Assert.Equal([0, 0, 0, 0, 0, 0, 1, 1], tab.reward_list[2].reward_list_by_need_total_damage.Select(step => step.is_reach));
    }
}
