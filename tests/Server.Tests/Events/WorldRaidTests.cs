/*
 * Checks the event in which all players together wear down shared bosses over seven days, along
 * with its tickets, its ticket shop and the lending of characters. Begin fixes the start of the
 * run and OnDay moves the clock relative to it, so Begin has to come first in each test. The map
 * request drives the story forward: each answer tells what is due next and pays for it, which is
 * why some tests call Map several times in a row. What is not told before the run ends goes to the
 * present box instead, so the tests count Held and Waiting separately. AssertRefused refers to the
 * request made just before it.
 */
using System.Globalization;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class WorldRaidTests : EventTestBase
{
    const int Raid = 810001;
    const int Ticket = 26810;
    const int Medal = 26811;
    const int Feather = 26812;
    const int Bird = Raid * 1000 + 101;
    const int Turtle = Raid * 1000 + 201;
    const int Lion = Raid * 1000 + 401;

    /// <summary>
    /// The moment that counts as day 1.0. It is set in Begin and is the origin for OnDay.
    /// </summary>
    DateTimeOffset beginning;

    /// <summary>
    /// Begins the event and then sets the clock back twelve hours, so that OnDay counts from there.
    /// The team list is requested only after that, at the corrected time.
    /// </summary>
    async Task Begin()
    {
        await Begin(Raid);
        Time.Now = beginning = Time.Now.AddHours(-12);
        await Teams();
    }

    /// <summary>
    /// Days count from 1 and are measured from the beginning, not from the current time: OnDay(7.5)
    /// is six and a half days after it. The run lasts until day 8, and the next one begins on day
    /// 15.
    /// </summary>
    void OnDay(double day) => Time.Now = beginning.AddDays(day - 1);

    /// <summary>
    /// Not a plain reading: each call marks a step or a fall as told, so the next call may answer
    /// differently.
    /// </summary>
    async Task<WorldRaidEventSelectBossEntity> Map() =>
        (
            await Ask<WorldRaidEventSelectBossRepository>(
                ApiName.WorldRaidEventSelectBoss,
                new WorldRaidEventSelectBossRequest { quest_id = Raid }
            )
        ).result;

    async Task<TeamListItemEntity> Teams(int withoutGuest = 0)
    {
        var request = new QuestEventTeamListRequest
        {
            quest_id = Raid,
            stage_id = Bird,
            is_remove_friend_rental_unit = withoutGuest,
        };
        return (await Ask<TeamListRepository>(ApiName.EventQuestTeamList, request)).result.team_list[0];
    }

    /// <summary>
    /// Spends a ticket to open a stage. It stays open until it is won or given up, and no other can
    /// be released meanwhile.
    /// </summary>
    Task Release(int stage) =>
        Ask<QuestCampStageUnlockRepository>(ApiName.WorldRaidEventStageUnlock, new QuestCampStageUnlockRequest { stage_id = stage });

    /// <summary>
    /// Place 0 takes the character back and pays what she has earned. Other places lend her out.
    /// </summary>
    async Task<RentalUnitListUpdateEntity> Lend(int place, int unit) =>
        (
            await Ask<RentalUnitListUpdateRepository>(
                ApiName.RentalUnitListUpdate,
                new RentalUnitListUpdateRequestEntity
                {
                    quest_id = Raid,
                    no = place,
                    unit_id = unit,
                }
            )
        ).result;

    /// <summary>
    /// The place can stay fixed at 1, because the lent characters close up and the tests collect
    /// only when a single one is left.
    /// </summary>
    Task Collect(int unit) =>
        Ask<RentalUnitRewardReceiveEntityRepository>(
            ApiName.RentalRewardReceive,
            new RentalUnitRewardReceiveRequestEntity
            {
                quest_id = Raid,
                no = 1,
                unit_id = unit,
            }
        );

    async Task<RentalUnitEntity[]> Lent() =>
        (await Ask<RentalUnitListRepository>(ApiName.RentalUnitList, new RentalUnitListRequestEntity { quest_id = Raid }))
            .result
            .friend_rental_unit_list;

    /// <summary>
    /// Counts what lies unclaimed in the present box. Held does not include it, so a reward appears
    /// in one or the other depending on how it was delivered.
    /// </summary>
    int Waiting(int item) =>
        Arrange(call =>
            call.Player.Get<PresentBook>()
                .Waiting.Where(each => each.Reward is { Kind: RewardKind.Item } thing && thing.Id == item)
                .Sum(each => each.Reward.Count)
        );

    async Task<TeamUnitListEntity> Candidates() =>
        (
            await Ask<TeamUnitListRepository>(
                ApiName.EventQuestCharaList,
                new QuestEventTeamListRequest { quest_id = Raid, stage_id = Bird }
            )
        ).result;

    /// <summary>
    /// The friend id marks a borrowed character and is 0 for the player's own. The order of the
    /// members is the order in the team.
    /// </summary>
    Task Save(params UnitEntity[] members) =>
        Ask<TeamUpdateRepository>(
            ApiName.WorldRaidEventTeamUpdate,
            new WorldRaidTeamUpdateRequestEntity
            {
                team_id = 1,
                stage_id = Bird,
                unit_list =
                [
                    .. members.Select(unit => new TeamUpdateUnitListEntity
                    {
                        unit_id = unit.unit_id,
                        friend_user_id = unit.friend_user_id,
                    }),
                ],
            }
        );

    [Fact]
    public async Task A_late_player_is_told_each_step_and_each_fall_once_and_in_order()
    {
        await Begin();
        // Trophies that the player already has would make the check for 811 and 812 meaningless.
        Arrange(call => call.Player.Get<TrophyBook>().Won.Clear());
        Assert.Equal([1, 1, 0, 0], (await Map()).enemy_list.Select(boss => boss.is_unlock));
        await Release(Bird);
        await Fight(Bird);
        // Everything that happened since the first day is now waiting to be told at once.
        OnDay(7.5);
        int medals = Held(Medal);
        List<(int Lap, int Status, int Falls, int Rewarded, int Releases)> told = [];
        for (int i = 0; i < 5; i++)
        {
            WorldRaidEventSelectBossEntity map = await Map();
            WorldRaidEventEnemyListEntity[] all = map.enemy_list;
            told.Add(
                (
                    map.lap_count,
                    map.lap_status,
                    all.Sum(boss => boss.is_first_view_subjugation),
                    all.Count(boss => boss.reward_list.Length > 0),
                    all.Sum(boss => boss.is_first_view_unlock)
                )
            );
        }
        // The first answer tells three falls with their rewards, the second brings out the last
        // boss, the third tells its fall, and the fourth moves on to lap 2. The fifth equals the
        // fourth, because nothing is left to tell.
        Assert.Equal([(1, 1, 3, 3, 0), (1, 2, 0, 0, 1), (1, 3, 1, 1, 0), (2, 1, 0, 0, 0), (2, 1, 0, 0, 0)], told);
        Assert.Equal(medals + WorldRaidTable.Values.Bosses.Sum(MedalsOf), Held(Medal));
        Assert.Equal(
            (true, false),
            Arrange(call => (call.Player.Get<TrophyBook>().Won.ContainsKey(811), call.Player.Get<TrophyBook>().Won.ContainsKey(812)))
        );

        // The run is over at exactly seven days, so the map reports no lap and a ticket can no
        // longer be used.
        OnDay(8);
        Assert.Equal(0, (await Map()).lap_status);
        await Release(Bird);
        AssertRefused();
    }

    /// <summary>The number of medals that every player receives when a boss falls.</summary>
    static int MedalsOf(RaidBoss boss) => boss.Rewards.Where(reward => reward.Id == Medal).Sum(reward => reward.Count);

    /// <summary>
    /// Day 9 lies after the end of the run and day 16 in the next one. The flag chooses whether the
    /// player returns through the home screen or the map, since either must deliver what is owed.
    /// </summary>
    [Theory]
    [InlineData(9, true)]
    [InlineData(16, true)]
    [InlineData(16, false)]
    public async Task What_a_run_still_owes_at_its_end_comes_to_the_present_box_once(int day, bool comesHome)
    {
        await Begin();
        await Lend(1, (await Teams()).unit_list[0].unit_id);
        OnDay(2.75);
        // The first fall is told and paid here, which is why only the bosses after it are still
        // owed below.
        Assert.Equal(1, (await Map()).enemy_list.Sum(boss => boss.is_first_view_subjugation));
        var (medals, feathers) = (Waiting(Medal), Waiting(Feather));
        OnDay(day);
        await Visit();
        int owed = Waiting(Feather);
        // A second visit must not deliver anything again.
        await Visit();
        Assert.Equal((medals + WorldRaidTable.Values.Bosses.Skip(1).Sum(MedalsOf), owed), (Waiting(Medal), Waiting(Feather)));
        // Earnings from lending can still be collected after the run, so they go to the present
        // box only once the next run has begun.
        Assert.Equal(day > 14, owed > feathers);

        Task Visit() => comesHome ? Ask<HomeDataRepository>(ApiName.HomeData) : Map();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_a_run_owes_does_not_depend_on_who_enters_the_next_one_first(bool isAnotherFirst)
    {
        await Begin();
        OnDay(5);
        // The first call tells the falls up to now and the second the arrival of the last boss, so
        // neither is left among the debts.
        await Map();
        await Map();
        RaidBoss bird = WorldRaidTable.Values.FirstBosses.First();
        // The blow takes the boss's whole HP without a battle, and no map call follows, so its
        // rewards remain owed.
        Arrange(call => new RaidVisit(call, Raid).Hurt(bird, bird.Hp));
        int medals = Waiting(Medal);
        OnDay(16);
        // The bosses are shared, so another account that enters the new run first could wipe out
        // what this player is still owed.
        if (isAnotherFirst)
        {
            await SignIn(8);
            await Map();
            await SignIn();
        }
        await Ask<HomeDataRepository>(ApiName.HomeData);
        const int ChallengeABoss = 810202;
        Mission mission = Arrange(call => call.MissionLists().SelectMany(list => list.Missions).Single(each => each.Id == ChallengeABoss));
        // Three things are owed: the boss felled above, the last boss, which fell unseen, and the
        // mission for challenging a boss. Only their medals are compared.
        Reward[] owed = [.. bird.Rewards, .. WorldRaidTable.Values.LastBoss.Rewards, .. mission.Rewards];
        Assert.Equal(medals + owed.Where(reward => reward.Id == Medal).Sum(reward => reward.Count), Waiting(Medal));
    }

    [Fact]
    public async Task A_run_that_was_only_seen_ended_owes_nothing()
    {
        await Begin();
        OnDay(9);
        await Ask<HomeDataRepository>(ApiName.HomeData);
        int medals = Waiting(Medal);
        // Day 23 is day 9 of the next run, so the player again comes only after the end and has
        // taken part in neither.
        OnDay(23);
        await Map();
        await Ask<HomeDataRepository>(ApiName.HomeData);
        Assert.Equal(medals, Waiting(Medal));
    }

    [Fact]
    public async Task One_ticket_pays_for_one_stage_until_it_is_won_or_given_up()
    {
        await Begin();
        long whole = (await Map()).enemy_list[0].hp;
        await Start(Bird);
        AssertRefused();
        await Release(Bird);
        await Release(Turtle);
        AssertRefused();
        long hp = EventTable.FindStage(Bird)!.MaxHp;
        // The battle is lost, but its damage counts: the stage keeps 100 HP, and the shared boss
        // loses the rest.
        Assert.Equal(hp - 100, (await Fight(Bird, enemyHp: 100)).total_damage);
        Assert.Equal((whole - hp + 100, 1), ((await Map()).enemy_list[0].hp, (await Map()).enemy_list[0].is_challenge));
        Assert.Equal(100, (await Start(Bird)).wave_list[0].enemy_team_hp);
        await Fight(Bird);

        // Winning the bird's stage has freed the player to release another. While that one is
        // open, the bird cannot be skipped until it is given up.
        await Release(Turtle);
        await Skip(Bird, runs: 1);
        AssertRefused();
        await Ask<WorldRaidEventStageListRepository>(
            ApiName.WorldRaidEventStageRetire,
            new WorldRaidEventStageRetireRequest { quest_id = Raid, world_raid_boss_id = 1 }
        );
        int left = Held(Ticket);
        await Skip(Bird, runs: left + 1);
        AssertRefused();
        await Skip(Bird, runs: left);
        // One win and each skip take a whole stage's HP from the shared boss: with 3 tickets left
        // that makes 4 times hp. The win was spread over two battles but counts once.
        Assert.Equal((0, whole - (left + 1) * hp), (Held(Ticket), (await Map()).enemy_list[0].hp));
    }

    [Fact]
    public async Task The_last_boss_is_free_once_it_is_out()
    {
        await Begin();
        await Start(Lion);
        AssertRefused();
        OnDay(5);
        // This answer still tells the earlier falls. Only the next one shows the last boss as it
        // stands.
        await Map();
        // The shared HP does not fit into an int, so it has to stay a long all the way to the
        // client.
        Assert.True((await Map()).enemy_list[^1].hp > int.MaxValue);
        int tickets = Held(Ticket);
        // No release comes before this battle, and the ticket count below stays the same.
        await Fight(Lion);
        await Start(Lion + 1);
        AssertRefused();
        Assert.Equal(tickets, Held(Ticket));
    }

    [Fact]
    public async Task Tickets_get_dearer_until_they_are_sold_out()
    {
        await Begin();
        int tickets = Held(Ticket);
        int[] prices = WorldRaidTable.Values.TicketOffers[0].Prices;
        // The medals cover the whole stock exactly, so both the tickets gained and the empty purse
        // prove that each price was charged correctly.
        Arrange(call => call.Grant(Reward.Item(Medal, prices.Sum())));
        // Equal prices form one step: 10, 10, 20 becomes (10, 2) and (20, 1). The added pair
        // expects the last price with a stock of 0 once all are sold.
        foreach (var (price, stock) in prices.CountBy(price => price).Append(new(prices[^1], 0)))
        {
            var request = new WorldRaidEventTicketRecoveryInfoRequest { quest_id = Raid };
            var offers = (await Ask<WorldRaidEventTicketRecoveryInfoRepository>(ApiName.WorldRaidTicketRecoveryInfo, request)).result;
            Assert.Equal((price, stock), (offers.product_list[0].cost_count, offers.product_list[0].now_stock));
            // Each round buys the whole step. In the last one the stock is 0, so a single ticket
            // is ordered, and that order must be refused.
            var order = new GetProductRequestEntity
            {
                shop_id = offers.shop_id,
                product_id = 1,
                select_count = Math.Max(1, stock),
                remove_shop_list = 1,
            };
            await Ask<GetProductRepository>(ApiName.ShopGetProduct, order);
        }
        AssertRefused();
        Assert.Equal((tickets + prices.Length, 0), (Held(Ticket), Held(Medal)));
    }

    [Fact]
    public async Task Lent_characters_stay_packed_and_are_paid_once_up_to_the_end()
    {
        await Begin();
        int[] own = Arrange(call => call.Player.Get<CharacterBook>().Characters.Select(owned => owned.Id).ToArray());
        await Lend(2, own[0]);
        // While the first character is lent, these must all fail: lending her twice, using place
        // 3, lending unit 42, and taking back one who was never lent.
        foreach (var (place, unit) in new[] { (2, own[0]), (3, own[1]), (1, 42), (0, own[1]) })
        {
            await Lend(place, unit);
            AssertRefused();
        }
        await Lend(2, own[1]);
        // Only full hours are paid, so 5.9 hours count as 5.
        Time.Now += TimeSpan.FromHours(5.9);
        int earned = (await Lent())[0].total_reward_currency;
        Assert.Equal((5, earned), ((await Lend(0, own[0])).passed_time, Held(Feather)));
        // The second character was put in place 2 and moves up to 1 when the first comes home.
        Assert.Equal((1, own[1]), (await Lent()).Select(unit => (unit.no, unit.unit_id)).Single());

        // After the end nobody can be taken back this way, but the earnings can still be
        // collected.
        OnDay(10);
        await Lend(0, own[1]);
        AssertRefused();
        RentalUnitEntity last = (await Lent())[0];
        await Collect(own[1]);
        await Collect(own[1]);
        // Nine days have passed, but pay stops with the run after 7 * 24 = 168 hours. The second
        // collection adds nothing.
        Assert.Equal((7 * 24, earned + last.total_reward_currency), (last.passed_time, Held(Feather)));
    }

    [Fact]
    public async Task Who_collects_often_earns_no_less()
    {
        await Begin();
        int lent = Arrange(call => call.Player.Get<CharacterBook>().Characters.First().Id);
        await Lend(1, lent);
        int anHour = 0;
        for (int times = 1; times <= 4; times++)
        {
            Time.Now += TimeSpan.FromHours(1.5);
            anHour = (await Lent())[0].total_reward_currency / (await Lent())[0].passed_time;
            await Collect(lent);
        }
        // Four collections, each after 1.5 hours, must pay for 6 hours. If the half hours were
        // dropped each time, only 4 would be paid.
        Assert.Equal(6 * anHour, Held(Feather));
    }

    [Fact]
    public async Task One_offered_character_can_be_borrowed_and_fights_in_her_place()
    {
        await Begin();
        TeamUnitListEntity all = await Candidates();
        UnitEntity own = all.unit_list[0];
        // The offers leave out the player's own member and repeated characters, so that the
        // refusals below cannot come from a duplicate in the team.
        UnitEntity[] offers =
        [
            .. all.rental_unit_list.unit_list.Where(unit => unit.unit_id != own.unit_id).DistinctBy(unit => unit.unit_id),
        ];
        // Three teams are refused: one with two borrowed characters, one that names a lender who
        // did not offer this character, and one without any of the player's own.
        await Save(offers[0], offers[1], own);
        AssertRefused();
        await Save(new() { unit_id = offers[1].unit_id, friend_user_id = offers[0].friend_user_id }, own);
        AssertRefused();
        await Save(offers[0]);
        AssertRefused();
        await Save(offers[0], own);
        // The list of members shows the team without the borrowed character. The saved team must still contain her, because the player may
        // leave the list without saving.
        Assert.DoesNotContain((await Teams(withoutGuest: 1)).unit_list, unit => unit.friend_user_id > 0);
        Assert.Equal([offers[0].friend_user_id, 0], (await Teams()).unit_list.Select(unit => unit.friend_user_id));
        await Release(Bird);
        Assert.Equal([offers[0].unit_id, own.unit_id], (await Start(Bird)).player_unit_list.Select(unit => unit.unit_id));
    }

    [Fact]
    public async Task A_character_of_another_account_is_borrowed_and_the_own_copy_of_her_learns_nothing()
    {
        await Begin();
        // She must still be able to grow, or the check that she learns nothing would prove
        // nothing.
        int lent = Arrange(call => call.Player.Get<CharacterBook>().Characters.First(owned => owned.Level < owned.MaxLevel).Id);
        int lender = Arrange(call => int.Parse(call.Player.OpenId, CultureInfo.InvariantCulture));
        await Lend(1, lent);
        // The second account sees the first one's character among its offers and has a copy of her
        // of its own, which Growth reads.
        await SignIn(8);
        TeamUnitListEntity all = await Candidates();
        await Save(
            all.rental_unit_list.unit_list.Single(unit => unit.friend_user_id == lender),
            all.unit_list.First(unit => unit.unit_id != lent)
        );
        var before = Growth();
        await Release(Bird);
        // Lines count from 0, so the only row of growth belongs to the player's own member in
        // second place. The borrowed one gets none.
        Assert.Equal([1], (await Fight(Bird)).unit_data.Select(row => row.entry_line));
        // Skipping is a separate way to earn experience, so it is tried as well before the copy is
        // compared.
        Assert.NotNull((await Skip(Bird, runs: 1)).result);
        Assert.Equal(before, Growth());

        (int, int, int) Growth() =>
            Arrange(call => call.Player.Get<CharacterBook>().Find(lent)! is var copy ? (copy.Level, copy.Exp, copy.LoveExp) : default);
    }
}
