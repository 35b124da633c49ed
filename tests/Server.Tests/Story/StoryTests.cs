using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class StoryTests : ServerTestBase
{
    const int Key = 18001;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned };

    async Task<PlayStoryEntity> Play(int id) =>
        (await Ask<PlayStoryRepository>(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = id })).result;

    Task Finish(int id) => Ask<StorySaveDataRepository>(ApiName.StoryDataSave, new StorySaveDataRequest { adv_id = id });

    async Task<MainStoryPartEntity[]> Parts() => (await Ask<MainStoryListRepository>(ApiName.StoryMainList)).result.part_list;

    Task<EventStoryListRepository> Release(int id) =>
        Ask<EventStoryListRepository>(ApiName.UnlockEventStory, new UnlockEventStoryRequest { adv_id = id });

    [Theory]
    [InlineData(1)]
    [InlineData(10102)] // Its battle is not fought.
    [InlineData(10103)]
    [InlineData(2000302)] // Its key is not paid.
    [InlineData(100100102)] // Too little love.
    [InlineData(100400101)] // She is not owned.
    public async Task An_episode_that_is_not_open_pays_nothing(int id)
    {
        await SignIn();
        int stones = Held(ItemTable.Stone);
        await Play(id);
        Assert.Equal((Refusal.NoticeOnly, stones), (Envelope.code, Held(ItemTable.Stone)));
    }

    [Fact]
    public async Task The_end_of_a_part_pays_once_and_opens_the_next_until_it_was_seen()
    {
        await SignIn();
        var seen = new MainStoryPartUnlockViewRequestEntity { part_number_list = [2] };
        await Ask<MainStoryPartUnlockViewRepository>(ApiName.MainPartUnlock, seen);
        Arrange(call => call.Player.Get<StoryBook>().Read.Add(10302));
        int stones = Held(ItemTable.Stone);
        // If the game is closed before the end, nothing has happened yet.
        await Play(10303);
        Assert.Equal((false, stones), (Arrange(call => call.HasRead(EpisodeTable.Find(10303)!)), Held(ItemTable.Stone)));
        PlayStoryEntity first = await Play(10303);
        await Finish(10303);
        PlayStoryEntity again = await Play(10303);
        await Finish(10303);
        Assert.Equal((4, 10401), (first.unlock_scenario_list.Single().chapter_no, first.continuous_play_scenario_list.Single().adv_id));
        Assert.Equal((0, 0, 0), (again.reward_list.Length, again.unlock_scenario_list.Length, again.unlock_list.Length));
        Assert.Equal(stones + first.reward_list.Single().reward_count, Held(ItemTable.Stone));
        Assert.Equal([(1, 0), (2, 1), (1001, 0), (1002, 0)], (await Parts()).Select(part => (part.part_number, part.is_first_unlock)));
        await Ask<MainStoryPartUnlockViewRepository>(ApiName.MainPartUnlock, seen);
        Assert.Equal(0, (await Parts())[1].is_first_unlock);
    }

    [Fact]
    public async Task What_an_earlier_version_paid_at_the_beginning_is_told_once_and_not_paid_again()
    {
        await SignIn();
        Episode opening = StoryTable.Find(EventTable.All.First(each => each.Kind == EventKind.Story).Id)!.Episodes[0];
        Arrange(call =>
        {
            var book = call.Player.Get<StoryBook>();
            (book.Read, book.Begun) = ([.. book.Read, opening.Id], [opening.Id]);
        });
        int stones = Held(ItemTable.Stone);
        List<int> told = [];
        for (int reading = 0; reading < 2; reading++)
        {
            told.Add((await Play(opening.Id)).reward_list.Length);
            await Finish(opening.Id);
        }
        Assert.Equal([1, 0], told);
        Assert.Equal(stones, Held(ItemTable.Stone));
    }

    [Fact]
    public async Task A_win_tells_of_the_chapter_that_it_opens_and_home_begins_it_until_it_was_played()
    {
        const int Gate = 10002101;
        await SignIn();
        Arrange(call =>
        {
            call.Player.Get<StoryBook>().Read.UnionWith([10102, 10103, 10201, 10202]);
            call.Player.Get<MainQuestBook>().Stages.Results.Remove(Gate);
        });
        Assert.Equal((1, 0), (await Win(), await Win()));

        // At the day's first visit, the home screen shows greetings instead of the chapter.
        Assert.Equal(("", "Main10301", "Main10301"), (await Begun(), await Begun(), await Begun()));
        int stones = Held(ItemTable.Stone);
        await Finish(10302);
        Assert.Equal(stones, Held(ItemTable.Stone));
        for (int report = 0; report < 2; report++)
            await Finish(10301);
        Assert.Equal(
            (true, stones + EpisodeTable.Find(10301)!.Stones),
            (Arrange(call => call.HasRead(EpisodeTable.Find(10301)!)), Held(ItemTable.Stone))
        );
        Assert.Equal("", await Begun());

        async Task<int> Win()
        {
            var order = new BattleStartRequestEntity { stage_id = Gate, team_id = 1 };
            BattleStartResultEntity setup = (await Ask<BattleStartRepository>(ApiName.BattleStart, order)).result;
            return (await Ask<BattleEndRepository>(ApiName.BattleEnd, Examples.Victory(setup)))
                .result
                .battle_result_data
                .is_unlock_main_adv;
        }

        async Task<string> Begun() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result.play_scenario.adv_label_name;
    }

    [Fact]
    public async Task A_storys_battle_counts_once_won_and_its_reward_is_told_by_the_library_or_at_home()
    {
        await SignIn();
        await Told();
        Episode fight = Arrange(call =>
        {
            call.Player.Get<StoryBook>().Read.UnionWith(EpisodeTable.All.Where(each => each.Battle is null).Select(each => each.Id));
            return EpisodeTable.All.First(each => each.Battle is not null && call.IsNew(each));
        });
        int stones = Held(ItemTable.Stone);
        var stage = await Ask<StoryGetStageRepository>(ApiName.StoryGetStageId, new StoryGetStageRequest { adv_id = fight.Id });
        var order = new BattleStartRequestEntity { stage_id = stage.result.stage_id, team_id = 1 };
        BattleStartResultEntity setup = (await Ask<BattleStartRepository>(ApiName.BattleStart, order)).result;
        await Ask<BattleEndRepository>(ApiName.BattleEnd, Examples.Victory(setup));
        Assert.Equal((true, stones + fight.Stones), (Arrange(call => call.HasRead(fight)), Held(ItemTable.Stone)));
        Assert.Single((await Play(fight.Id)).reward_list);
        Assert.Empty((await Play(fight.Id)).reward_list);
        Assert.Empty(await Told());
        // The game was closed before the library could tell.
        Arrange(call => call.Player.Get<StoryBook>().Won.Add(fight.Id));
        Assert.Contains(fight.Title, (await Told()).Single().popup_text);
        Assert.Empty(await Told());
        Assert.Equal(stones + fight.Stones, Held(ItemTable.Stone));

        async Task<HomeRewardEntity[]> Told() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result.home_reward_data;
    }

    [Fact]
    public async Task A_key_is_taken_once_and_only_when_there_are_enough()
    {
        await SignIn();
        await Release(2000303);
        Assert.Equal((Refusal.NoticeOnly, 1), (Envelope.code, Held(Key)));
        EventStoryChapterEntity story = (await Release(2000302)).result.event_list[0];
        Assert.Equal((200002, 1, 0), (story.quest_id, story.scenario_list[1].is_unlock, Held(Key)));
        Arrange(call => call.Grant(Reward.Item(Key)));
        await Release(2000302);
        Assert.Equal((Refusal.NoticeOnly, 1), (Envelope.code, Held(Key)));
    }

    [Fact]
    public async Task The_library_leaves_an_events_story_to_the_event_until_the_player_has_a_key()
    {
        const int Running = 300001;
        const int Past = 200004;
        const int Locked = 200002;
        await SignIn();
        Arrange(call =>
        {
            call.Player.Get<StoryBook>().Read.Remove(2000301);
            call.Pay(Reward.Item(Key, call.Held(Key)));
        });
        Assert.Equal([Past], (await Listed()).Intersect([Running, Past, Locked]));
        Arrange(call => call.Grant(Reward.Item(Key)));
        Assert.Contains(Locked, await Listed());
        await Ask<SubdueEventTopRepository>(ApiName.SubdueEventTop, new SubdueEventRequest { quest_id = Running });
        Assert.Contains(Running, await Listed());

        async Task<IEnumerable<int>> Listed() =>
            (await Ask<EventStoryListRepository>(ApiName.StoryEventList)).result.event_list.Select(story => story.quest_id);
    }

    [Fact]
    public void Every_character_has_two_episodes_and_every_scenario_a_label_of_its_own()
    {
        Assert.All(CharacterTable.All, who => Assert.Equal(2, EpisodeTable.OfCharacter(who.Id).DistinctBy(each => each.Love).Count()));
        Assert.Distinct(EpisodeTable.All.Where(episode => episode.Battle is null).Select(episode => episode.Label).Append(""));
    }
}
