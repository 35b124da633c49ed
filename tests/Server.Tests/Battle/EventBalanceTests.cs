using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests of the stages of all events, and whether a run of an event pays for its exchange. The team consists of a new player's five
/// characters without sisters, and fights on auto.
/// </summary>
public sealed class EventBalanceTests
{
    const int Battles = 8;

    /// <summary>The level that even a player who plays little reaches on the first day.</summary>
    const int BeginnersLevel = 15;

    /// <summary>The stamina that a player spends on an event each day: about half of what recovers.</summary>
    const int DailyStamina = 150;

    /// <summary>The factor for the drops if one or two members of the team have a bonus.</summary>
    const double UsualBonus = 1.5;

    static readonly GameEvent[] events = [.. Enum.GetValues<EventKind>().SelectMany(EventTable.Of)];

    static IEnumerable<EventStage> Stages => events.SelectMany(each => each.Stages);

    [Fact]
    public void The_first_stage_falls_to_a_beginner() =>
        Assert.All(events.SelectMany(each => each.Stages.Take(1)).Where(stage => !stage.IsDamageChallenge), stage =>
            Assert.True(Wins(Play(stage, Teams.Usual(BeginnersLevel, Teams.FirstFive))) >= 0.6, Label(stage))
        );

    [Fact]
    public void The_recommended_power_wins_or_wears_the_boss_down_in_a_few_battles() =>
        Assert.All(Stages.Where(stage => !stage.IsDamageChallenge), stage =>
        {
            BattleOutcome[] outcomes = Play(stage, Teams.Recommended(stage.Opposition(), Teams.FirstFive));
            bool keepsWounds = stage.KeepsHp || stage.Event.Kind == EventKind.SoloRaid;
            Assert.True(keepsWounds ? 3 * Damage(outcomes) >= stage.MaxHp : Wins(outcomes) >= 0.5, Label(stage));
        });

    [Fact]
    public void A_damage_challenge_pays_the_recommended_team_some_steps_and_a_fully_grown_one_all() =>
        Assert.All(Stages.Where(stage => stage.IsDamageChallenge), stage =>
        {
            double usual = Damage(Play(stage, Teams.Recommended(stage.Opposition(), Teams.FirstFive)));
            Assert.InRange(usual, stage.Steps[1].Need, stage.Steps[^1].Need);
            Assert.True(Damage(Play(stage, Teams.Drawn(number: 1, size: 5))) >= stage.Steps[^1].Need, Label(stage));
        });

    [Fact]
    public void One_run_pays_for_all_that_its_exchange_has_in_stock()
    {
        var exchanges =
            from of in events
            join shop in Tables.ReadRows<Storefront>("World/Shops") on (of.Shop, of.Period) equals (shop.Id, shop.Period)
            from bill in Reward.Sum(shop.Products.Where(each => each.Stock > 0).Select(each => each.Price.Times(each.Stock)))
            where bill.Id != ItemTable.Stone && bill.Id != WorldRaidTable.Values.Earning
            select (of.Name, Bill: bill, Income: Income(of, bill.Id));

        Assert.NotEmpty(exchanges);
        Assert.All(exchanges, each => Assert.True(each.Income >= each.Bill.Count));
    }

    [Fact]
    public void No_event_rewards_with_equipment_that_the_first_chapters_are_full_of() =>
        Assert.All(events.SelectMany(each => each.Tracks.SelectMany(track => track.Steps.Select(step => (each.Name, step.Reward)))), each =>
            Assert.False(each.Reward.Kind == RewardKind.Equipment && EquipmentTable.Get(each.Reward.Id).Rarity == 1, $"{each}")
        );

    static double Income(GameEvent of, int item) =>
        DaysOf(Calendar.Find(of.Period)!) * UsualBonus * of.Stages.Max(stage => DailyClears(stage) * Yield(stage, item));

    static int DaysOf(CalendarRow row) => row.Days > 0 ? row.Days : row.Cycle;

    static double DailyClears(EventStage stage) =>
        stage.Stamina > 0 && stage.Event.Kind != EventKind.SoloRaid ? DailyStamina / stage.Stamina
        : stage.Cost is { } cost && Array.Find(stage.Event.TopUp, ticket => ticket.Id == cost.Id) is { } tickets
            ? tickets.Count / cost.Count
        : SoloRaid.DailyClears;

    static double Yield(EventStage stage, int item) =>
        stage.Drops.Where(drop => drop.Thing.Id == item).Sum(drop => drop.Thing.Count * drop.Percent / 100.0);

    static string Label(EventStage stage) => $"{stage.Id} {stage.Name}";

    static BattleOutcome[] Play(EventStage stage, BattleTeam team) =>
        [.. Enumerable.Range(1, Battles).Select(seed => InstantBattle.Play(BattleSetup.Of(team, stage.Opposition(), seed)))];

    static double Wins(BattleOutcome[] outcomes) => outcomes.Average(outcome => (outcome.Status == BattleEndStatus.Win).AsFlag());

    static double Damage(BattleOutcome[] outcomes) =>
        outcomes.Average(outcome => outcome.Statistics.wave_result.Sum(wave => wave.total_damage));
}
