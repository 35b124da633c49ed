/*
 * Checks theme events, with their team bonuses, scores and trophies, and the weekly challenge,
 * which pays for damage dealt. Most tests begin an event, play battles through Open and Finish,
 * and compare the result with the event page or with the player's trophies. Finish reports made-up
 * battle figures, so a test can hit a score or a damage step exactly. The last test needs no
 * server: it simulates real battles to check that the stages in the tables are neither too hard
 * nor too easy.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

public sealed class ThemeAndWeeklyTests : EventTestBase
{
    const int Sports = 610001;
    const int Lights = 610003;
    const int Weekly = 1100001;
    const int SilverCup = 6111;

    async Task<ThemeEventTopEntity> Top(int quest) =>
        (await Ask<ThemeEventTopRepository>(ApiName.ThemeEventTop, new ThemeEventRequest { quest_id = quest })).result;

    async Task<EnchantQuestTopEntity> WeeklyTop() =>
        (await Ask<EnchantQuestTopRepository>(ApiName.EnchantQuestTop, new QuestEventRequest { quest_id = Weekly })).result;

    /// <summary>
    /// The battle begins directly on the call instead of through a request, so a refusal reaches
    /// the test as an exception that Assert.Throws can catch.
    /// </summary>
    BattleStartResultEntity Open(int stage) => Arrange(call => call.BeginBattle(new() { stage_id = stage, team_id = 1 }));

    /// <summary>
    /// Opens the battle itself and then closes it with an invented report, so callers must not open
    /// it first. The team's remaining HP is a share of what it started with: with 2,000 HP and
    /// hpPercent 10 the report says 200. A value of 0 means that the team has fallen.
    /// </summary>
    BattleEndBattleResultDataEntity Finish(int stage, int hpPercent, int counts, long damage = 0)
    {
        var report = new BattleEndRequestEntity { battle_data = { max_rush = 20 } };
        report.battle_data.player_team_hp = Open(stage).player_team_hp * hpPercent / 100;
        report.battle_data.wave_result = [new() { turn = counts, total_damage = damage }];
        return Arrange(call => call.EndBattle(report)).battle_result_data;
    }

    [Fact]
    public async Task The_bonus_in_the_popup_is_that_of_the_team_list_and_of_the_battle()
    {
        await Begin(Sports);
        ThemeUnitEntity uta = (await Top(Sports)).theme_data.effect_unit_list.Single(unit => unit.unit_id == Teams.Uta);
        var teams = await Ask<TeamListRepository>(ApiName.EventQuestTeamList, new QuestEventTeamListRequest { quest_id = Sports });
        // Sparring gives the same characters without the theme bonus, which makes their figures
        // the base for the comparison below.
        Dictionary<int, BattleStartUnitListEntity> plain = Arrange(call => call.Spar("harbour-1"))
            .player_unit_list.ToDictionary(unit => unit.unit_id);
        BattleStartResultEntity battle = Open(Sports * 1000 + 1);

        // Bonuses are stored in hundredths of a percent and add up over the tags: two tags of
        // 1,000 and 1,500 make 2,500, shown as 25%.
        ThemeTag[] tags = Theme.Of(EventTable.Get(Sports)).Tags;
        Assert.Equal(
            [$"攻撃力+{tags.Sum(tag => tag.Attack) / 100}%", $"HP+{tags.Sum(tag => tag.Hp) / 100}%"],
            uta.effect_list.Select(effect => effect.effect_rate_text)
        );
        // Both lists are paired by position, so the battle must keep the order of the team list.
        foreach (var (listed, fighter) in teams.result.team_list[0].unit_list.Zip(battle.player_unit_list))
        {
            // A whole is 10,000, so buffs of 2,500 in total give 12,500 and raise an attack of 400
            // to 500. Type 1 is attack and type 2 is HP. Multiplying before dividing keeps the
            // rounding the same as in the battle.
            int Rate(int type) => 10_000 + listed.buff_effect.Where(buff => buff.effect_type == type).Sum(buff => buff.effect_value);
            Assert.Equal(
                (plain[listed.unit_id].attack * Rate(1) / 10_000, plain[listed.unit_id].hp * Rate(2) / 10_000),
                (fighter.attack, fighter.hp)
            );
        }
        // Without this check the loop above would also pass if no member had a bonus at all.
        Assert.True(battle.player_team_hp > plain.Values.Sum(unit => unit.hp));
    }

    [Fact]
    public async Task An_automatic_team_for_the_theme_leaves_no_strong_one_behind()
    {
        await Begin(Sports);
        // Sora gets no theme bonus, as her empty buff list shows below. Level 80 makes her strong
        // enough to be chosen all the same, although the request gives priority to theme
        // characters.
        Arrange(call => call.Player.Get<CharacterBook>().Get(Teams.Sora).Level = 80);
        var request = new EventTeamAutoRequestEntity
        {
            quest_id = Sports,
            team_id = 1,
            is_priority_theme_unit = 1,
        };
        TeamListItemEntity team = (await Ask<TeamAutoRepository>(ApiName.EventTeamAutoUpdate, request)).result;
        UnitEntity sora = team.unit_list.Single(member => member.unit_id == Teams.Sora);
        Assert.Empty(sora.buff_effect);
    }

    [Fact]
    public async Task A_trophy_needs_its_score_and_is_celebrated_for_each_new_record()
    {
        await Begin(Sports, 1, 2);
        // Each call plays the same stage once more, and the arrays below are filled from left to
        // right, so every result depends on the records set before it.
        int Record(int hpPercent, int counts) => Finish(Sports * 1000 + 3, hpPercent, counts).theme_event_data!.is_new_record;

        // The first battle is lost. The second is won, but with little HP and after many counts,
        // so its score is too low for a trophy. Neither counts as a record.
        Assert.Equal([0, 0], [Record(hpPercent: 0, counts: 6), Record(hpPercent: 10, counts: 290)]);
        Assert.All((await Top(Sports)).trophy_list, trophy => Assert.Equal(0, trophy.is_possession));
        // With full HP the score depends on speed: 60 counts set a record, 90 are slower and
        // change nothing, 30 beat it.
        Assert.Equal(
            [1, 0, 1],
            [Record(hpPercent: 100, counts: 60), Record(hpPercent: 100, counts: 90), Record(hpPercent: 100, counts: 30)]
        );

        ThemeEventTopEntity top = await Top(Sports);
        Assert.Equal([1, 0], top.trophy_list.Select(trophy => trophy.is_possession));
        // The trophy must keep the best score, not the one with which it was first won.
        Assert.Equal(top.stage_data.Max(stage => stage.highest_score), Arrange(call => call.Player.Get<TrophyBook>().Won[SilverCup].Score));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    public async Task The_first_challenge_stage_carries_the_lock_of_its_tab(int cleared, int isOpen)
    {
        await Begin(Lights, [.. Enumerable.Range(1, cleared)]);
        ThemeEventTopEntity top = await Top(Lights);
        // Only damage challenges have damage steps, which tells them apart from the ordinary
        // stages.
        ThemeEvenStageListEntity[] challenges = [.. top.stage_data.Where(stage => stage.hp_step_data.Length > 0)];

        // After one cleared stage the tab is closed and its condition is given as text. After two
        // it is open and the text is empty.
        Assert.Equal((isOpen, isOpen == 0), (challenges[0].is_unlock_tab, challenges[0].unlock_condition_tab != ""));
        // The reward list begins with the highest step, while the stage lists its steps in rising
        // order, so the last of one must match the first of the other.
        Assert.Equal(
            challenges.Select(stage => stage.hp_step_data[^1].need_total_damage),
            top.reward_list.Select(list => list.reward_list_by_need_total_damage[0].need_total_damage)
        );
    }

    [Fact]
    public async Task A_challenge_opens_the_next_once_its_first_step_is_reached()
    {
        const int Stage = Lights * 1000 + 101;
        long first = EventTable.FindStage(Stage)!.Steps[0].Need;
        await Begin(Lights, 1, 2);
        // One point of damage below the first step keeps the next stage closed, and exactly the
        // first step opens it. The team falls both times, so damage alone decides.
        Finish(Stage, hpPercent: 0, counts: 6, first - 1);
        Assert.Throws<Refusal>(() => Open(Stage + 1));
        Finish(Stage, hpPercent: 0, counts: 6, first);
        Open(Stage + 1);
    }

    [Fact]
    public async Task The_weekly_challenge_has_its_own_team_pays_each_step_once_and_begins_afresh_on_Monday()
    {
        const int Stage = Weekly * 1000 + 1;
        await Begin(Weekly);
        // The weekly challenge does not use the ordinary team, so its own one is filled before the
        // first battle.
        await Ask<TeamAutoRepository>(ApiName.EnchantQuestAutoTeam, new CampTeamAutoRequestEntity { team_id = 1 });
        long second = (await WeeklyTop()).stage_list[0].stage_data.hp_step_data[1].need_total_damage;
        // Damage equal to the second step also passes the first, which gives two rewards at once
        // and none when repeated.
        int Paid() => Finish(Stage, hpPercent: 50, counts: 120, second).get_reward_list.drop.Length;

        Assert.Equal([2, 0], [Paid(), Paid()]);
        // Six days later it is still the same week and the damage stands. One more day begins the
        // next week, and both steps pay again.
        Time.Now += TimeSpan.FromDays(6);
        Assert.Equal([second, 0], (await WeeklyTop()).stage_list.Select(stage => stage.stage_data.highest_total_damage));
        Time.Now += TimeSpan.FromDays(1);
        Assert.Equal(2, Paid());
    }

    [Fact]
    public async Task The_weekly_guide_is_not_read_out_again_each_Monday()
    {
        await Begin(Weekly);
        Assert.Equal(1, (await WeeklyTop()).is_first_view);
        // Asking for this tutorial marks the guide as read. The weekly reset must clear the damage
        // but not this mark.
        await Ask<SubTutorialDataListRepository>(ApiName.SubTutorialDataList, new SubTutorialDataListRequest { sub_tutorial_id = 61 });
        Time.Now += TimeSpan.FromDays(7);
        Assert.Equal(0, (await WeeklyTop()).is_first_view);
    }

    /// <summary>
    /// The values are whether the player gave up, the expected outcome and the number of rewards. A
    /// fallen team is paid for both steps it reached, while one that gave up gets nothing for the
    /// same damage.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 2)]
    [InlineData(true, 2, 0)]
    public async Task A_team_that_falls_in_a_damage_challenge_is_told_what_it_has_earned(bool isRetired, int outcome, int paid)
    {
        const int Stage = Weekly * 1000 + 1;
        await Begin(Weekly);
        await Ask<TeamAutoRepository>(ApiName.EnchantQuestAutoTeam, new CampTeamAutoRequestEntity { team_id = 1 });
        long second = (await WeeklyTop()).stage_list[0].stage_data.hp_step_data[1].need_total_damage;
        Open(Stage);
        var report = new BattleEndRequestEntity { is_retire = isRetired.AsFlag() };
        report.battle_data.wave_result = [new() { turn = 60, total_damage = second }];
        BattleEndResultEntity end = Arrange(call => call.EndBattle(report));

        Assert.Equal((outcome, paid), (end.battle_result_type, end.battle_result_data.get_reward_list.drop.Length));
    }

    /// <summary>The team has no bonus and fights on auto. Players who fight by hand, or choose a team for the theme, do better.</summary>
    [Fact]
    public void A_team_of_a_stages_level_reaches_the_middle_steps_and_a_grown_one_every_trophy()
    {
        foreach (EventStage stage in EventTable.Of(EventKind.Theme).Concat(EventTable.Of(EventKind.Weekly)).SelectMany(each => each.Stages))
        {
            // Damage challenges are played at the level of the stage. Ordinary stages get a team
            // 15 levels higher, because there the best trophy must be within reach.
            int level = stage.IsDamageChallenge ? stage.Level : stage.Level + 15;
            // Five seeds even out luck. For a challenge the average damage must lie between the
            // third and the last step, whereas for an ordinary stage one battle out of five with
            // the top score is enough.
            BattleReport[] battles = [.. Enumerable.Range(1, 5).Select(seed => Play(stage, level, seed))];
            if (stage.IsDamageChallenge)
                Assert.InRange(battles.Average(battle => battle.Damage), stage.Steps[2].Need, stage.Steps[^1].Need);
            else
                Assert.Contains(battles, battle =>
                    battle.IsWon && battle.ScoreRows().Sum(row => row.point) >= Theme.Of(stage.Event).Scores.Values.Max()
                );
        }
    }

    /// <summary>
    /// Builds the setup for a team and a seed, lets the simulator fight it, and wraps the
    /// statistics as if a player had reported them. The opened battle takes its mode and team HP
    /// from the same setup, so that the report is measured against the battle that was really
    /// fought.
    /// </summary>
    static BattleReport Play(EventStage stage, int level, int seed)
    {
        BattleStartResultEntity setup = BattleSetup.Of(Teams.Usual(level, Teams.FirstFive), stage.Opposition(), seed);
        var start = new OpenBattle(new(), IsPractice: false, "", (BattleMode)setup.battle_mode, [1], [], setup.player_team_hp, [], []);
        return new(start, new() { battle_data = InstantBattle.Play(setup).Statistics });
    }
}
