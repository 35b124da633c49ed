/*
 * Checks the practices and patrols, above all the daily counts that limit them and the request
 * that skips several stages at once. Practices and Left read the list from the API, SkipAll and
 * Recover lower and raise the counts, and Refused expects a request to be turned down. Left is a
 * request of its own and so replaces Envelope, which means that a reply's code has to be checked
 * first.
 */
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class SearchTests : ServerTestBase
{
    /// <summary>
    /// Flame and Water share the daily count of type 700, while Skill draws on that of type 701.
    /// </summary>
    const int Flame = 70001001;
    const int Water = 70002001;
    const int Skill = 70101001;
    /// <summary>
    /// A recovery is paid with this item, one for each count.
    /// </summary>
    const int Hourglass = 22009;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned };

    async Task<SearchQuestListContentsListEntity[]> Practices() =>
        (await Ask<SearchQuestListRepository>(ApiName.PracticeQuestList)).result.contents_list;

    async Task<int> Left(int type) => (await Practices()).Single(kind => kind.quest_type == type).effective_count;

    /// <summary>
    /// Sends the rows in the order given, as one request that succeeds or fails as a whole.
    /// </summary>
    Task<BattleSkipRepository> SkipAll(params (int Stage, int Runs)[] rows) =>
        Ask<BattleSkipRepository>(
            ApiName.DailySkipExec,
            new QuestDailySkipExecRequest
            {
                exec_list = [.. rows.Select(row => new DailySkipExecRequestEntity { stage_id = row.Stage, exec_count = row.Runs })],
            }
        );

    Task Recover(int count) =>
        Ask<SearchQuestRecoveryRepository>(
            ApiName.PracticeQuestRecovery,
            new SearchQuestRecoveryRequestEntity { quest_type = 700, exe_count = count }
        );

    /// <summary>
    /// The request must be complete before the code is read, because Envelope is filled by its
    /// reply.
    /// </summary>
    async Task Refused(Task asked)
    {
        await asked;
        Assert.Equal(6003, Envelope.code);
    }

    [Fact]
    public async Task A_battle_whose_count_was_skipped_away_meanwhile_brings_nothing()
    {
        await SignIn();
        // Starting does not use up a count, so the skip below can still take all that are left.
        BattleStartResultEntity setup = Arrange(call => call.BeginBattle(new() { stage_id = Flame, team_id = 1 }));
        await SkipAll((Flame, await Left(700)));
        Holdings before = Arrange(Holdings.Of);
        await Ask<BattleEndRepository>(ApiName.BattleEnd, Examples.Victory(setup));
        // The report is accepted with code 1000, but it gains nothing, as no count is left to pay
        // for it.
        Assert.Equal((1000, 0), (Envelope.code, Arrange(Holdings.Of).Since(before).Gained));
    }

    [Fact]
    public async Task The_list_has_the_order_that_clients_presume()
    {
        await SignIn();
        SearchQuestListContentsListEntity[] kinds = await Practices();
        Assert.Equal([(799, 1), (703, 1), (702, 0), (701, 1), (700, 1)], kinds.Select(kind => (kind.quest_type, kind.is_unlock)));
        // Kinds and stages run downwards, but the quests within a kind run upwards.
        Assert.Equal([70001, 70002, 70003, 70004, 70005], kinds[^1].quest_list.Select(quest => quest.quest_id));
        Assert.Equal(
            [(4, 0), (3, 1), (2, 1), (1, 1)],
            kinds[^1].quest_list[0].stage_list.Select(stage => (stage.stage_no, stage.is_unlock))
        );
    }

    /// <summary>
    /// The first row asks for more than the shared count allows: 2 runs of Flame and 2 of Water
    /// make 4, and there are 3.
    /// </summary>
    [Theory]
    [InlineData(Water, 2)]
    [InlineData(70004001, 1)]
    [InlineData(70201001, 1)]
    [InlineData(Skill, 4)]
    [InlineData(Skill, 0)]
    [InlineData(10001101, 1)]
    public async Task An_all_skip_with_one_bad_row_changes_nothing(int stage, int runs)
    {
        await SignIn();
        int stones = Held(13001);
        await Refused(SkipAll((Flame, 2), (stage, runs)));
        // The valid row for Flame must not be booked either, so all three counts are still there.
        Assert.Equal((3, stones), (await Left(700), Held(13001)));
    }

    [Fact]
    public async Task An_all_skip_takes_counts_and_stamina_and_gives_experience_for_stamina_alone()
    {
        await SignIn();
        (int stamina, int books) = (Arrange(call => call.Stamina()), Held(15001));
        BattleSkipResultEntity free = (await SkipAll((Flame, 1))).result;
        // Flame costs no stamina, so the player's experience stands still.
        Assert.Equal(free.user_data.before.current_exp, free.user_data.after.current_exp);
        BattleSkipResultEntity result = (await SkipAll((Flame, 2), (Skill, 2))).result;
        // Each of the two runs brings 3 books instead of 1.5, because of the day's reward-ups.
        int cost = 2 * SearchTable.Find(Skill)!.StaminaCost;
        // Of type 700 the two requests took 1 and 2 counts, so 0 are left. Type 701 has 3 - 2 = 1.
        Assert.Equal((0, 1, stamina - cost, books + 6), (await Left(700), await Left(701), Arrange(call => call.Stamina()), Held(15001)));
        Assert.True(result.user_data.before.current_exp < result.user_data.after.current_exp);
    }

    /// <summary>
    /// The stamina goes first to the materials that everybody needs. Those for enchantments come last, because they can only be used on
    /// awakened equipment.
    /// </summary>
    [Fact]
    public async Task An_all_skip_offers_the_stamina_to_the_last_rows_first()
    {
        await SignIn();
        // Leaves exactly the stamina for two runs of Skill, so the rows compete for it.
        Arrange(call => call.Pay(Reward.Stamina(call.Stamina() - 2 * SearchTable.Find(Skill)!.StaminaCost)));
        var request = new QuestDailySkipDataRequest { quest_category = 7 };
        DailySkipQuestDataEntity[] rows = (await Ask<QuestDailySkipDataRepository>(ApiName.DailySkipData, request)).result.quest_list;
        Assert.Equal(
            [(703, 0), (702, 0), (701, 2)],
            rows.Where(row => row.quest_type > 700).Select(row => (row.quest_type, row.skip_count))
        );
    }

    [Fact]
    public async Task Recoveries_are_bounded_and_all_begins_afresh_at_midnight()
    {
        await SignIn();
        // No count has been used yet, so there is nothing to recover.
        await Refused(Recover(1));
        await SkipAll((Flame, 3));
        // Flame has used up the shared count, so Water can't be started either.
        await Refused(
            Ask<BattleStartRepository>(
                ApiName.BattleStart,
                new BattleStartRequestEntity
                {
                    stage_id = Water,
                    team_id = 1,
                    cost_type = 1,
                }
            )
        );
        await Refused(Recover(0));
        // Three counts are used, but at most two can be recovered in a day, which is why one more
        // is refused after the two below.
        await Refused(Recover(3));
        int held = Held(Hourglass);
        await Recover(2);
        await Refused(Recover(1));
        Assert.Equal((2, held - 2), (await Left(700), Held(Hourglass)));
        // Asks for tomorrow's count directly, without moving the clock.
        Arrange(call => Assert.Equal(3, call.Searches().Left(SearchTable.Find(Flame)!.Kind, call.Today.AddDays(1))));
    }

    /// <summary>
    /// The last row names the same sister twice, which is refused as well.
    /// </summary>
    [Theory]
    [InlineData(2002001)]
    [InlineData(2009001)]
    [InlineData(2001001, 2001001)]
    public async Task Only_owned_sisters_with_their_skill_are_applied(params int[] ids)
    {
        await SignIn();
        await Refused(Ask<EmptyRepository>(ApiName.DailySkipSisterSave, new DailySkipSisterSaveRequest { sister_unit_id_list = ids }));
    }

    [Fact]
    public async Task The_campaign_raises_the_coins_of_a_patrol()
    {
        await SignIn();
        SearchStage cave = SearchTable.Find(20101001)!;
        int usual = StageRules.Values.Coins.Of(cave.Stage) * cave.Kind.Riches;
        // Adds up all patrol campaigns. One without a bonus on coins counts as 0.
        int more = Arrange(call =>
            call.RunningCampaigns().Sum(each => each.Quest == QuestKind.Patrol ? each.Adds?.GetValueOrDefault(Boost.Coins) ?? 0 : 0)
        );
        // Without a running bonus the next check would hold even if campaigns were ignored.
        Assert.True(more > 0);
        // With 150 coins and 50 percent more, for example, the result is 150 * 150 / 100 = 225.
        Assert.Equal(usual * (100 + more) / 100, Arrange(call => call.Clear(call.CountRuns(cave, rank: 1))).Coins);
    }
}
