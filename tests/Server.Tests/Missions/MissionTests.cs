using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class MissionTests : ServerTestBase
{
    const int Login = 201;
    const int ThreeClears = 202;
    const int AllDaily = 206;
    const int Beginners = 21;
    const int Fortnightly = 22;
    const int Comeback = 23;
    const int Quest = 777;

    sealed class Event : IMissionKeeper
    {
        public IEnumerable<MissionList> Lists =>
            [
                new(901, MissionListKind.Event, "期間限定", [Clear(2)]) { Period = "starfall", Quest = Quest },
                new(902, MissionListKind.EventDaily, "デイリー", [Clear(1)]) { Period = "starfall", Quest = Quest },
            ];

        static Mission Clear(int id) =>
            new(id, $"イベント{id}", [Reward.Stones(id)])
            {
                Deed = DeedKind.StageCleared,
                Subject = 50,
                LastSubject = 59,
            };
    }

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New, Extras = [new Event()] };

    static Mission Find(int id) => MissionTable.All.SelectMany(list => list.Missions).Single(mission => mission.Id == id);

    void Do(DeedKind deed, int amount = 1, int subject = 0) => Arrange(call => call.Did(deed, subject, amount));

    async Task SignInAfterTutorial()
    {
        await SignIn();
        Arrange(call => call.Player.Get<TutorialBook>().TutorialStep = TutorialBook.TutorialEnd);
    }

    void Pass(int days) => Time.Now = Time.Now.AddDays(days);

    async Task<HomeButtonListEntity> Home() => (await Ask<HomeDataRepository>(ApiName.HomeData)).result.button_data;

    async Task<MissionListEntity> List() => (await Ask<MissionListRepository>(ApiName.MissionList)).result;

    async Task<MissionDataEntity> Row(int id)
    {
        MissionListEntity list = await List();
        return list
            .mission_tab_list.SelectMany(tab => tab.mission_list)
            .Concat(list.special_mission_tab.mission_group_list.SelectMany(group => group.mission_list))
            .Single(row => row.mission_id == id);
    }

    async Task<MissionReceiveEntity> Receive(int id) =>
        (await Ask<MissionReceiveRepository>(ApiName.MissionRecive, new MissionReciveRequest { mission_id = id })).result;

    async Task<SpecialMissionListEntity> Campaign(int id) =>
        (
            await Ask<SpecialMissionListRepository>(ApiName.SpecialMissionList, new SpecialMissionRequestEntity { mission_group_id = id })
        ).result;

    Task ReceiveCampaign(int id) =>
        Ask<SpecialMissionReceiveRepository>(ApiName.SpecialMissionRecive, new SpecialMissionReceiveRequest { mission_group_id = id });

    Task Complete(int id) =>
        Ask<SpecialMissionReceiveRepository>(
            ApiName.SpecialMissionCompleteReceive,
            new SpecialMissionCompleteReceiveRequest { mission_group_id = id }
        );

    void Achieve(int id) =>
        Arrange(call =>
        {
            Dictionary<int, int> progress = call.Player.Get<MissionBook>().Sheets[id].Value.Progress;
            foreach (Mission mission in MissionTable.All.Single(list => list.Id == id).Missions)
                progress[mission.Id] = mission.Target;
        });

    void AssertRefused() => Assert.Equal(Refusal.NoticeOnly, Envelope.code);

    [Fact]
    public void Every_mission_can_be_shown_and_finished()
    {
        Mission[] all = [.. MissionTable.All.SelectMany(list => list.Missions)];
        foreach (var twice in all.GroupBy(mission => $"id {mission.Id}").Concat(all.GroupBy(mission => $"name {mission.Name}")))
            Assert.True(
                twice.Count() == 1,
                $"World/Missions has the {twice.Key} twice: {string.Join(" and ", twice.Select(mission => $"{mission.Id} {mission.Name}"))}."
            );
        foreach (MissionList list in MissionTable.All)
        {
            Assert.True(
                EventTable.Find(list.Quest)?.Period is not { } period || period == list.Period,
                $"{list.Id} {list.Name} has the \"period\" {list.Period}, and its event {EventTable.Find(list.Quest)?.Period}."
            );
            foreach (Mission mission in list.Missions)
                Assert.True(CanHappen(mission), $"{mission.Id} {mission.Name}: its \"subject\" {mission.Subject} doesn't exist.");
            if (list.Campaign is { Coins: var coin })
                Assert.True(
                    list.Missions.SelectMany(each => each.Rewards).Where(paid => paid.Id == coin.Id).Sum(paid => paid.Count) >= coin.Count
                );
        }
    }

    /// <summary>Returns whether the tables have a subject that the mission counts.</summary>
    bool CanHappen(Mission mission)
    {
        if (mission.Subject == 0)
            return true;
        IQuestFamily[] families = [.. Server.World.Features.All<IQuestFamily>()];
        Func<int, bool> exists = (mission.Deed, mission.Measure) switch
        {
            (null, Measure.MainStage) => id => MainQuestTable.Find(id) is not null,
            (DeedKind.ItemGained or DeedKind.ItemSpent, _) => id => ItemTable.Find(id) is not null,
            (DeedKind.CharacterGained or DeedKind.VoteCast, _) => id => CharacterTable.Find(id) is not null,
            (DeedKind.SisterGained, _) => id => SisterTable.Find(id) is not null,
            (DeedKind.ProductBought, _) => id => ShopTable.Find(id) is not null,
            (DeedKind.GachaDrawn, _) => id => GachaTable.Find(id) is not null,
            (DeedKind.EpisodeRead, _) => id => EpisodeTable.Find(id) is not null,
            (DeedKind.TowerFloorCleared, _) => id => TowerTable.Lasting.Concat(TowerTable.Extra).Any(tower => tower.Id == id),
            (DeedKind.MissionReceived, _) => id => MissionTable.All.Any(list => list.Id == id),
            (DeedKind.RaidBossFought or DeedKind.CharacterLent or DeedKind.BoxDrawn, _) => id => EventTable.Find(id) is not null,
            ((>= DeedKind.BattleBegun and <= DeedKind.StageCleared) or DeedKind.RaidScoreFixed, _) => id =>
                families.Any(family => family.Has(id)),
            _ => _ => true,
        };
        return Enumerable.Range(mission.Subject, Math.Max(1, mission.LastSubject - mission.Subject + 1)).Any(exists);
    }

    [Fact]
    public async Task A_new_player_is_told_of_a_first_reward_and_gets_it_once()
    {
        await SignInAfterTutorial();
        // Mark the first chapter as read. Otherwise the home screen would begin it, and so complete another mission.
        Arrange(call => call.Player.Get<StoryBook>().Read.Add(10101));
        Assert.Equal(2, (await Home()).mission.batch_count);
        Assert.Contains(Envelope.mission_data!, news => news is { now_progress: 1, max_progress: 1 } && news.title == Find(Login).Name);
        Assert.DoesNotContain(Envelope.mission_data!, news => news.title.StartsWith("仲間を"));
        // The login mission and the first one for beginners both give this drink.
        Reward drink = Find(Login).Rewards.First(reward => Find(101).Rewards.Any(other => other.Id == reward.Id));
        int before = Held(drink.Id);

        Assert.Equal(1, (await Receive(Login)).is_bulk_receive);
        Assert.Equal(0, (await Receive(0)).is_bulk_receive);

        Assert.Equal(before + drink.Count + Find(101).Rewards.Single(reward => reward.Id == drink.Id).Count, Held(drink.Id));
        Assert.True(await Row(Login) is { achievement_flg: 1, receive_flg: 1, notice_flg: 0 });
        Assert.Equal(0, (await Home()).mission.is_batch);
        foreach (int id in new[] { Login, ThreeClears, 0, -1, 2111, 999_999 })
        {
            await Receive(id);
            AssertRefused();
        }
    }

    [Fact]
    public async Task Days_and_weeks_begin_afresh_but_not_when_the_clock_is_set_back()
    {
        await SignIn();
        Do(DeedKind.StageCleared, 5);
        Assert.Equal((3, 5), ((await Row(ThreeClears)).progress_value, (await Row(302)).progress_value));
        await Receive(ThreeClears);
        Pass(days: -1);
        Do(DeedKind.StageCleared, 3);
        await Receive(ThreeClears);
        AssertRefused();
        Pass(days: 5);
        Assert.Equal((0, 8), ((await Row(ThreeClears)).progress_value, (await Row(302)).progress_value));
        Pass(days: 1);
        Assert.Equal((DayOfWeek.Monday, 0), (Time.Now.DayOfWeek, (await Row(302)).progress_value));
    }

    [Fact]
    public async Task All_daily_missions_together_achieve_the_last()
    {
        await SignIn();
        foreach (
            Mission daily in MissionTable.All.Single(list => list.Kind == MissionListKind.Daily).Missions.Where(each => each.Id != AllDaily)
        )
        {
            Assert.Equal(0, (await Row(AllDaily)).achievement_flg);
            Do(daily.Deed!.Value, daily.Target, daily.Subject);
        }
        // The guide has her own praise for the last.
        Assert.Equal((1, 7), ((await Row(Login)).condition_type, (await Row(AllDaily)).condition_type));
        Assert.Equal(0, (await Receive(Login)).include_condition_7);
        Assert.Equal(1, (await Receive(0)).include_condition_7);
    }

    [Fact]
    public async Task Locked_missions_do_not_advance()
    {
        await SignIn();
        Arrange(call => call.Player.Get<ProfileBook>().Rank = 10);
        Do(DeedKind.ExSkillRaised, 3);
        Assert.True(await Row(402) is { is_unlock: 0, progress_value: 0 });
        await Receive(401);
        Assert.True(await Row(402) is { is_unlock: 1, notice_flg: 1 });

        Arrange(call => call.Grant(Reward.Item(MissionTable.All.Single(list => list.Id == 12).Key)));
        Assert.Equal((1, 0), ((await Row(1201)).notice_flg, (await Row(1202)).progress_value));
    }

    [Fact]
    public async Task The_beginner_campaign_opens_day_by_day_and_goes_when_all_is_taken()
    {
        await SignIn();
        Pass(days: 2);
        Assert.Equal([1, 1, 1, 0, 0, 0, 0], (await Campaign(Beginners)).mission_tab_list.Select(tab => tab.is_unlock));
        Achieve(Beginners);
        await ReceiveCampaign(Beginners);
        await Complete(Beginners);
        AssertRefused();

        Pass(days: 4);
        await ReceiveCampaign(Beginners);
        Assert.True((await Home()).beginner_mission is { mission_group_id: Beginners, batch_count: 1 });
        await Complete(Beginners);
        Assert.Equal((1, 15), (Arrange(call => call.Held(Reward.Character(1004001))), Held(27001)));
        await Complete(Beginners);
        AssertRefused();
        Assert.Equal(0, (await Home()).beginner_mission.mission_group_id);
    }

    [Fact]
    public async Task The_special_campaign_comes_again_without_its_coins()
    {
        await SignIn();
        MissionList list = MissionTable.All.Single(each => each.Id == Fortnightly);
        Mission clears = list.Missions.First(each => each.Deed == DeedKind.StageCleared);
        Reward coins = clears.Rewards.Single(reward => reward.Id == list.Campaign!.Coins.Id);
        Do(DeedKind.StageCleared, clears.Target);
        await ReceiveCampaign(Fortnightly);
        Assert.Equal(coins.Count, (await Campaign(Fortnightly)).complete_reward_data.mission_coin_data.have_count);
        Pass(days: 14);
        Assert.Equal((0, 0), ((await Campaign(Fortnightly)).complete_reward_data.mission_coin_data.have_count, Held(coins.Id)));
    }

    [Fact]
    public async Task What_was_not_received_in_time_comes_by_present_once()
    {
        await SignInAfterTutorial();
        Run season = Arrange(call => call.RunOf("fortnight"));
        Achieve(Fortnightly);
        Do(DeedKind.StageCleared, 3);
        Time.Now = new DateTimeOffset(season.Last.ToDateTime(new TimeOnly(12, 0)), Time.Now.Offset);
        await Home();
        Assert.Contains(Sent("デイリー"), reward => reward.Kind == RewardKind.Item);
        Assert.Empty(Sent("特別ミッション"));
        // The player may stay away for a whole run of the missions.
        Pass(days: 20);
        await Home();
        Reward[] sent = Sent("特別ミッション");
        MissionList campaign = MissionTable.All.Single(list => list.Id == Fortnightly);
        Assert.Contains(campaign.Campaign!.Reward, sent);
        Assert.DoesNotContain(sent, reward => reward.Id == campaign.Campaign.Coins.Id);
        await Home();
        await List();
        Assert.Equal(sent, Sent("特別ミッション"));

        Reward[] Sent(string list) =>
            [.. Player.Get<PresentBook>().Waiting.Where(present => present.Text.Contains(list)).Select(present => present.Reward)];
    }

    [Fact]
    public async Task The_missions_of_an_events_exchange_count_as_long_as_it_is_open()
    {
        await SignInAfterTutorial();
        Run moon = Arrange(call => call.RunOf("moon-bell")).Next();
        MissionList list = MissionTable.All.Single(each => each is { Kind: MissionListKind.Event, Period: "moon-bell" });
        Mission exchange = list.Missions.First(mission => mission.Deed == DeedKind.ProductBought);
        Time.Now = new DateTimeOffset(moon.FirstMinute, Time.Now.Offset);
        await Home();
        Time.Now = new DateTimeOffset(moon.Last.AddDays(1).ToDateTime(new TimeOnly(12, 0)), Time.Now.Offset);
        Do(DeedKind.ProductBought, subject: exchange.Subject);
        Assert.True(Arrange(call => call.Missions(each => each == list).Single().CanReceive(exchange)));
    }

    [Fact]
    public async Task A_comeback_lasts_a_week_after_seven_days_away()
    {
        await SignInAfterTutorial();
        foreach (var (days, group, due) in new[] { (0, 0, 0), (6, 0, 0), (7, Comeback, 1), (6, Comeback, 0), (1, 0, 0), (9, Comeback, 1) })
        {
            Pass(days);
            SpecialMissionButtonEntity button = (await Home()).comeback_mission;
            Assert.Equal((group, due), (button.mission_group_id, button.batch_count));
            await ReceiveCampaign(Comeback);
        }
    }

    [Theory]
    [InlineData(ApiName.StoryEventMissionList, ApiName.StoryEventMissionRecive)]
    [InlineData(ApiName.CampMissionList, ApiName.CampMissinoRecive)]
    public async Task An_event_has_its_daily_group_first_and_pays_until_its_next_run(ApiName list, ApiName receive)
    {
        await SignIn();
        Run run = Arrange(call => call.RunOf("starfall")).Next();
        Time.Now = new DateTimeOffset(run.FirstMinute, Time.Now.Offset);
        Do(DeedKind.StageCleared, subject: 60);
        Assert.Equal([0, 0], await Badges());
        Do(DeedKind.StageCleared, subject: 59);
        Assert.Equal(1, Assert.Single((await Take(1)).result.reward_list).reward_count);
        Assert.Equal([0, 1], await Badges());
        Pass(days: 1);
        Do(DeedKind.StageCleared, subject: 50);
        Assert.Equal([1, 1], await Badges());
        Pass(days: 9);
        Assert.Equal([1], await Badges());
        Assert.Single((await Take(0)).result.reward_list);
        Pass(days: 4);
        Assert.Equal([0, 0], await Badges());

        async Task<IEnumerable<int>> Badges() =>
            (
                await Ask<EventQuestMissionListRepository>(list, new EventQuestMissionListRequest { quest_id = Quest })
            ).result.mission_tab_list.Select(tab => tab.notice_flg);

        Task<EventQuestMissionReciveRepository> Take(int id) =>
            Ask<EventQuestMissionReciveRepository>(receive, new EventQuestMissionReciveRequest { quest_id = Quest, mission_id = id });
    }
}
