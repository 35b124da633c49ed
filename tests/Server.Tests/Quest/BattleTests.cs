/*
 * Plays battles through the API as a client would and checks the reply, the player's holdings and
 * the stored progress after each step. Begin opens a battle and returns its setup, End turns that
 * setup into the report of a win unless a callback spoils it, and Skip asks for runs without a
 * battle. A battle stays open on the server between Begin and End, so a test can restart the
 * server, visit the home screen or send a second report in between. Envelope belongs to the latest
 * reply, so its code has to be checked before the next request is sent.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of starting, ending and skipping battles in the main quest.</summary>
public sealed class BattleTests : ServerTestBase
{
    /// <summary>
    /// The tests rely on this stage being open for a skip right after sign-in.
    /// </summary>
    const int Mastered = 10001101;
    /// <summary>
    /// A stage the player may start but has not cleared, so a first win shows as a highest score
    /// and a defeat leaves it uncleared.
    /// </summary>
    const int Fresh = 10002102;
    /// <summary>
    /// A stage that takes either stamina or a ticket (cost type 2) and that refuses to be skipped.
    /// </summary>
    const int Challenge = 10001106;

    /// <summary>The first stage of a practice, for which three runs cost more than 20 stamina.</summary>
    const int Practised = 70301001;
    const int Ticket = 23001;

    /// <summary>
    /// Read from the server's own state instead of the last reply, so it also holds after a request
    /// that was refused.
    /// </summary>
    int Stamina => Arrange(call => call.Stamina());

    /// <summary>
    /// Real battles and practices share one request and differ by the API name alone. A refused
    /// start does not throw here, so the caller has to look at Envelope.code.
    /// </summary>
    async Task<BattleStartResultEntity> Begin(int stage, int team = 1, int costType = 1, ApiName name = ApiName.BattleStart) =>
        (
            await Ask<BattleStartRepository>(
                name,
                new BattleStartRequestEntity
                {
                    stage_id = stage,
                    team_id = team,
                    cost_type = costType,
                }
            )
        ).result;

    /// <summary>
    /// Builds a winning report by default: the team keeps the health it started with, and each wave
    /// of the setup gets one result with no enemy health set. The number of wave results matters,
    /// because a list that is too short is judged as a defeat.
    /// </summary>
    async Task<BattleEndResultEntity> End(BattleStartResultEntity setup, Action<BattleEndRequestEntity>? change = null)
    {
        var report = new BattleEndRequestEntity
        {
            battle_data =
            {
                player_team_hp = setup.player_team_hp,
                wave_result = [.. setup.wave_list.Select(_ => new BattleEndWaveResultEntity { turn = 40 })],
            },
        };
        // Runs after the defaults are filled in and before sending, so a callback can replace any
        // of them.
        change?.Invoke(report);
        return (await Ask<BattleEndRepository>(ApiName.BattleEnd, report)).result;
    }

    async Task<BattleSkipResultEntity> Skip(int stage, int runs, int team = 1) =>
        (
            await Ask<BattleSkipRepository>(
                ApiName.BattleSkip,
                new BattleSkipRequestEntity
                {
                    stage_id = stage,
                    exec_count = runs,
                    team_id = team,
                }
            )
        ).result;

    [Fact]
    public async Task A_battle_is_paid_at_its_start_and_pays_once_at_its_end()
    {
        await SignIn();
        (int stamina, int stones, int coins) = (Stamina, Held(ItemTable.Stone) + Held(ItemTable.PaidStone), Held(ItemTable.Coin));
        int cost = MainQuestTable.Find(Fresh)!.Stage.Stamina;
        BattleStartResultEntity setup = await Begin(Fresh);
        // The reply to the start already shows the stamina without the stage's cost, so payment
        // does not wait for the end.
        Assert.Equal((5, 2, stamina - cost), (setup.player_unit_list.Length, setup.player_sister_list.Length, Envelope.user_data.stamina));

        // The battle has to outlast a restart, or the report below would find nothing to end.
        await Restart();
        BattleEndResultEntity end = await End(setup);
        BattleEndBattleResultDataEntity result = end.battle_result_data;
        Assert.Equal((1, 5, 1), (end.battle_result_type, result.stage_rank, result.is_highest_score));
        // Free and paid stones are added up beforehand because total_stone is compared with their
        // sum. The difference must be just the stones among the first-time rewards.
        Assert.Equal(
            stones
                + result.get_reward_list.first_only.Where(reward => reward.reward_id == ItemTable.Stone).Sum(reward => reward.reward_count),
            Envelope.user_data.total_stone
        );
        // The coins are expected as the first drop, so a change in the order of drops breaks this
        // check.
        Assert.Equal(coins + result.get_reward_list.drop[0].reward_count, Envelope.user_data.total_currency);
        Assert.True(result.user_data.after.current_exp > result.user_data.before.current_exp);
        // Level and experience are compared as a pair, level first. A unit that goes from (1, 90)
        // to (2, 10) has grown, although its current_exp is lower.
        Assert.All(result.unit_data, unit =>
            Assert.True((unit.after.lv, unit.after.current_exp).CompareTo((unit.before.lv, unit.before.current_exp)) > 0)
        );
        Assert.Equal(
            (Fresh, 1, "スタミナ", cost),
            (result.retry_data.stage_id, result.retry_data.team_id, result.retry_data.cost_name, result.retry_data.cost_stamina)
        );

        coins = Envelope.user_data.total_currency;
        // A client that has not received the answer sends the same report again.
        await Restart();
        // Compares the replies as written JSON, so a difference in any written field fails. The
        // repeat must be answered with the first result and not be calculated and paid anew.
        Assert.Equal(WireJson.Write(end), WireJson.Write(await End(setup)));
        Assert.Equal(coins, Envelope.user_data.total_currency);
        // One changed number makes it a different report. As the battle is closed by now, it is
        // sent back to the title and pays nothing.
        await End(setup, report => report.battle_data.max_rush++);
        Assert.Equal((Refusal.BackToTitle, coins), (Envelope.code, Envelope.user_data.total_currency));
    }

    /// <summary>The server must judge a battle as the client does. Otherwise the client could show a victory that doesn't count.</summary>
    [Theory]
    [InlineData(Mastered, 300, BattleEndStatus.Win)]
    [InlineData(10001105, 5, BattleEndStatus.TimeOver)]
    [InlineData(Challenge, 40, BattleEndStatus.TimeOver)]
    [InlineData(Challenge, 9999, BattleEndStatus.Win)]
    public async Task The_server_judges_a_battle_as_the_rules_have_ended_it(int stage, int counts, BattleEndStatus status)
    {
        await SignIn();
        BattleStartResultEntity setup = await Begin(stage);
        // Gives the team health enough to last, so that the limit on turns decides between a win
        // and running out of time.
        setup.player_team_hp *= 100;
        // The same stage can go either way by this limit: Challenge runs out of time at 40 and is
        // won at 9999.
        Array.ForEach(setup.wave_list, wave => wave.limit_turn = counts);
        BattleOutcome outcome = InstantBattle.Play(setup);
        // Sends the statistics of the played battle but not its status, so the server has to reach
        // its own verdict from the numbers.
        BattleEndResultEntity end = await End(setup, report => report.battle_data = outcome.Statistics);
        // The server knows two results here: 1 for a win and 2 for the rest, running out of time
        // included.
        Assert.Equal((status, status == BattleEndStatus.Win ? 1 : 2), (outcome.Status, end.battle_result_type));
    }

    /// <summary>
    /// The test below compares these words literally. A word that matches none of its branches
    /// would leave the report a winning one.
    /// </summary>
    public static TheoryData<string> Defeats => ["retired", "fallen", "out of time", "a wave short", "no report", "practice"];

    [Theory]
    [MemberData(nameof(Defeats))]
    public async Task Only_a_real_win_brings_anything_and_has_its_price(string how)
    {
        await SignIn();
        (int stamina, int coins) = (Stamina, Held(ItemTable.Coin));
        bool isPractice = how == "practice";
        // The practice case sends a winning report, but for a battle started as a practice, to
        // show that even its win brings nothing.
        BattleStartResultEntity setup = await Begin(Fresh, name: isPractice ? ApiName.MockBattleStart : ApiName.BattleStart);
        BattleEndResultEntity end = await End(setup, report =>
        {
            BattleEndBattleDataEntity data = report.battle_data;
            report.is_retire = (how == "retired").AsFlag();
            data.player_team_hp = how == "fallen" ? 0 : long.MaxValue;
            // One point of enemy health left in the last wave means that time ran out. This must
            // come before the list is cut, because an empty list has no last element.
            data.wave_result[^1].enemy_team_hp = (how == "out of time").AsFlag();
            data.wave_result =
                how == "a wave short" ? data.wave_result[1..]
                : how == "no report" ? []
                : data.wave_result;
        });
        Assert.Equal((1000, isPractice ? 1 : 2), (Envelope.code, end.battle_result_type));
        // A start takes the stage's full cost, yet after a defeat just 1 stamina is gone, so the
        // rest has come back. A practice costs 0. Neither brings coins or clears the stage.
        Assert.Equal(
            (stamina - (isPractice ? 0 : 1), coins, false),
            (Stamina, Held(ItemTable.Coin), Player.Get<MainQuestBook>().Stages.IsCleared(Fresh))
        );
    }

    /// <summary>A manipulated client could report any number, so the server limits what it counts.</summary>
    [Fact]
    public async Task Missions_count_what_happened_in_a_battle_within_reason()
    {
        await SignIn();
        foreach (int reported in (int[])[3, -3, int.MaxValue])
            await End(await Begin(Mastered), report => report.battle_data.unison_attack_count = reported);
        await End(await Begin(Mastered, name: ApiName.MockBattleStart), report => report.battle_data.unison_attack_count = 3);
        // The sum fits 3 for the first report, 0 for the negative one, 100 for the huge one and 0
        // for the practice.
        Assert.Equal(103, Player.Get<DeedBook>().Of(DeedKind.UnisonPlayed));
    }

    [Fact]
    public async Task Who_comes_home_from_an_open_battle_has_retired_from_it()
    {
        await SignIn();
        int stamina = Stamina;
        BattleStartResultEntity left = await Begin(Fresh);
        // Coming home closes the battle as a retirement. The second visit shows that this happens
        // once: the loss stays at 1 stamina.
        await Ask<HomeDataRepository>(ApiName.HomeData);
        await Ask<HomeDataRepository>(ApiName.HomeData);
        Assert.Equal(stamina - 1, Envelope.user_data.stamina);
        // The battle is closed already, so even a winning report is turned away and changes no
        // stamina.
        await End(left);
        Assert.Equal((Refusal.BackToTitle, stamina - 1), (Envelope.code, Stamina));
    }

    [Theory]
    [InlineData("main quest", 1)]
    [InlineData("practice", 0)]
    [InlineData("boss rush", 0)]
    [InlineData("tower", 0)]
    public async Task Giving_up_costs_what_the_question_says_and_no_loan_and_no_try(string where, int stamina)
    {
        await SignIn();
        const int flameTeam = 11;
        // Picks a boss rush stage that costs stamina, since a free one could not show that the
        // stamina is given back.
        int rush = Arrange(call => call.RunningEvents(EventKind.BossRush).First().Event.Stages.First(stage => stage.Stamina > 0).Id);
        (int stage, int team) = where switch
        {
            "practice" => (70101001, 1),
            "boss rush" => (rush, 1),
            "tower" => (40100003, flameTeam),
            _ => (Fresh, 1),
        };
        Arrange(call =>
        {
            // The tower's team has to exist before the loop, which changes the teams already in
            // the book and adds none.
            call.FormTeam(TowerTable.FindFloor(40100003)!.Tower.Teams, flameTeam, new TeamWish([], [], [], []));
            Dictionary<string, Team> teams = call.Player.Get<TeamBook>().Teams;
            // Gives each team the same borrowed sister, so that whichever team starts uses up a
            // loan.
            foreach (string key in teams.Keys)
                teams[key] = teams[key] with { Sisters = [new(2004001, IsBorrowed: true)] };
        });
        (int Stamina, int Loans, int Tries) before = Left();
        // The first way to give up: the client reports it.
        await End(await Begin(stage, team), report => report.is_retire = 1);
        // Compares all three numbers at once, so loans and tries must be back where they were
        // while the stamina drops by the stated price.
        Assert.Equal(before with { Stamina = before.Stamina - stamina }, Left());
        await Begin(stage, team);
        // While the battle is open its loan is taken, which proves that the equal count above
        // comes from giving it back.
        Assert.Equal((1000, before.Loans - 1), (Envelope.code, Left().Loans));
        // The second way to give up: leaving for the home screen. It must cost the same, so a main
        // quest stage has cost 2 stamina after both.
        await Ask<HomeDataRepository>(ApiName.HomeData);
        Assert.Equal(before with { Stamina = before.Stamina - 2 * stamina }, Left());

        (int Stamina, int Loans, int Tries) Left() =>
            Arrange(call =>
                (call.Stamina(), SisterRentals.Values.LeftFor(call), call.ChallengesLeft(TowerTable.FindFloor(40100003)!.Tower))
            );
    }

    /// <summary>
    /// The rows vary the stage, then the team, then the payment. Fresh with team 1 and cost type 1
    /// is accepted elsewhere, so each of the last three rows is refused for a single value.
    /// </summary>
    [Theory]
    [InlineData(10002103, 1, 1)]
    [InlineData(-1, 1, 1)]
    [InlineData(90002, 90002, 1)]
    [InlineData(Fresh, 3, 1)]
    [InlineData(Fresh, 11, 1)]
    [InlineData(Fresh, 1, 2)]
    public async Task A_refused_start_costs_nothing_and_leaves_the_open_battle_open(int stage, int team, int costType)
    {
        await SignIn();
        BattleStartResultEntity open = await Begin(Mastered);
        int stamina = Stamina;
        await Begin(stage, team, costType);
        Assert.Equal((Refusal.NoticeOnly, stamina), (Envelope.code, Stamina));
        // Ending the first battle still works and names its stage, so the refused start has not
        // replaced it.
        Assert.Equal(Mastered, (await End(open)).battle_result_data.retry_data.stage_id);
    }

    [Fact]
    public async Task A_challenge_stage_can_be_paid_with_its_item_while_any_is_held()
    {
        await SignIn();
        int stamina = Stamina;
        // The team's health is set to 0 to lose on purpose, as the data for a rematch is needed
        // after a defeat too.
        BattleEndRetryDataEntity retry = (await End(await Begin(Challenge, costType: 2), report => report.battle_data.player_team_hp = 0))
            .battle_result_data
            .retry_data;
        // The player can pay for the rematch with stamina or with a ticket.
        Assert.Equal(MainQuestTable.Find(Challenge)!.Stage.Stamina, retry.cost_stamina);
        Assert.Equal(("スタミナ", Ticket, 2), (retry.cost_name, retry.cost_item_data.item_id, retry.cost_item_data.have_count));
        // Two tickets are left, so two of these three starts use them up and the third is refused.
        // The unchanged stamina shows that it does not fall back on stamina.
        await Begin(Challenge, costType: 2);
        await Begin(Challenge, costType: 2);
        await Begin(Challenge, costType: 2);
        Assert.Equal((Refusal.NoticeOnly, stamina, 0), (Envelope.code, Stamina, Held(Ticket)));
    }

    [Fact]
    public async Task A_skip_is_so_many_runs()
    {
        await SignIn();
        (int stamina, int coins) = (Stamina, Held(ItemTable.Coin));
        BattleSkipResultEntity one = await Skip(Mastered, 1);
        BattleSkipResultEntity three = await Skip(Mastered, 3);
        // Experience and coins must be exact multiples, so nothing in them may depend on chance or
        // on how the runs are bundled.
        Assert.Equal((3 * one.get_user_exp, 3 * one.get_currency), (three.get_user_exp, three.get_currency));
        Assert.Equal(
            (stamina - MainQuestTable.Find(Mastered)!.Stage.Stamina, 13),
            (three.user_data.before.stamina, three.user_data.after.rank)
        );
        // One run and three runs make four in all.
        Assert.Equal(coins + 4 * one.get_currency, Envelope.user_data.total_currency);
        Assert.All(three.drop_reward_list, drop => Assert.True(drop.have_count >= drop.reward_count));
    }

    /// <summary>
    /// The row with 11 runs breaks the limit of ten, so it gets 100 stamina to keep the price from
    /// being the reason. Ten runs are refused because 59 stamina cannot pay for them.
    /// </summary>
    [Theory]
    [InlineData(Mastered, 0, 1)]
    [InlineData(Mastered, -1, 1)]
    [InlineData(Mastered, 11, 1, 100)]
    [InlineData(Mastered, 10, 1)]
    [InlineData(Mastered, 1, 3)]
    [InlineData(Practised, 3, 1, 20)]
    [InlineData(10001103, 1, 1)]
    [InlineData(Challenge, 1, 1)]
    public async Task A_skip_is_paid_whole_or_not_at_all(int stage, int runs, int team, int stamina = 59)
    {
        await SignIn();
        Arrange(call =>
        {
            // Empties the stamina before granting the wanted amount, so the test does not depend
            // on what the player starts with.
            call.Pay(Reward.Stamina(call.Stamina()));
            call.Grant(Reward.Stamina(stamina));
        });
        await Skip(stage, runs, team);
        // The amount must be untouched: runs that could be paid for are not carried out in part.
        Assert.Equal((Refusal.NoticeOnly, stamina), (Envelope.code, Stamina));
    }

    [Fact]
    public async Task A_borrowed_sister_comes_three_times_a_day()
    {
        await SignIn();
        // Puts a borrowed sister into team 1, the team that Begin and Skip use by default.
        await Ask<TeamUpdateRepository>(ApiName.TeamUpdate, new TeamUpdateRequestEntity(1, [1001001], [new(2004001, isRental: true)]));
        await Begin(Mastered, name: ApiName.MockBattleStart);
        Assert.Equal(2004001, Assert.Single((await Begin(Mastered)).player_sister_list).unit_id);
        await Skip(Mastered, 2);
        await Begin(Mastered);
        Assert.Equal(1000, Envelope.code);
        // The day's loans are used up by now, so a team with a borrowed sister can't start.
        await Begin(Mastered);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        // Twelve hours from the test's time are enough to reach the next day, when three loans are
        // available again.
        Time.Now += TimeSpan.FromHours(12);
        Assert.Equal(3, (await Ask<TeamListRepository>(ApiName.TeamList, new TeamListRequest())).result.remain_sister_rental_count);
    }

    [Theory]
    [InlineData(90001, 5, 3)]
    [InlineData(90002, 2, 1)]
    [InlineData(90003, 3, 1)]
    [InlineData(90004, 5, 1)]
    public async Task The_tutorial_fights_with_its_own_teams(int lesson, int players, int enemies)
    {
        await SignIn();
        // The lesson's number serves as both stage and team. The practice start accepts this pair,
        // while the normal start refuses 90002 with team 90002.
        BattleStartResultEntity setup = await Begin(lesson, lesson, name: ApiName.MockBattleStart);
        Assert.Equal((players, enemies), (setup.player_unit_list.Length, setup.enemy_unit_list.Length));
        Assert.Equal(1, (await End(setup)).battle_result_type);
        var teams = await Ask<TeamListRepository>(ApiName.TutorialTeam, new TutorialTeamListRequestEntity { preset_team_id = lesson });
        // The team shown beforehand must have the same units in the same order as the battle.
        Assert.Equal(
            setup.player_unit_list.Select(unit => unit.unit_id),
            Assert.Single(teams.result.team_list).unit_list.Select(unit => unit.unit_id)
        );
    }
}
