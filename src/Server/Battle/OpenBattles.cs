using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A battle that has been started but not ended, with everything that is needed to evaluate its end.</summary>
/// <param name="Order">The client's request.</param>
/// <param name="Enemies">The number of enemies in each wave, including the reserve.</param>
/// <param name="Characters">By lane; 0 for a borrowed character.</param>
/// <param name="Paid">What the player has actually paid.</param>
public sealed record OpenBattle(
    BattleStartRequestEntity Order,
    bool IsPractice,
    string StageName,
    BattleMode Mode,
    int[] Enemies,
    int[] Characters,
    long TeamHp,
    Reward[] Cost,
    Reward[] Paid
)
{
    public int Stage => Order.stage_id;

    /// <summary>The day on which it was started.</summary>
    public DateOnly Day { get; init; }

    /// <summary>The saved team as it was at the start. Later changes don't affect the rewards.</summary>
    public Team Formed { get; init; } = Team.Empty;

    /// <inheritdoc cref="BattleTeam.HasRental"/>
    public bool HasRental { get; init; }

    /// <summary>Whether the player can see the score of a win before confirming it.</summary>
    public bool IsScored { get; init; }
}

/// <summary>
/// The server doesn't simulate battles. It trusts the client's report, but only once, and only for the one battle that the account has
/// open.
/// </summary>
public static class OpenBattles
{
    /// <summary>More of one kind can't happen in a battle, whatever the client reports.</summary>
    const int MostDeeds = 100;

    /// <exception cref="Refusal">No family has the stage.</exception>
    public static IQuestFamily FamilyOf(this Call call, int stage) =>
        FindFamily(call, stage) ?? throw Refusal.Notice("そのステージは見つかりません。");

    static IQuestFamily? FindFamily(Call call, int stage) =>
        call.World.Features.All<IQuestFamily>().SingleOrDefault(family => family.Has(stage));

    /// <summary>
    /// Charges the price of a battle and opens it with a new seed. If another battle was still open, it is given up, and its price is lost.
    /// </summary>
    /// <exception cref="Refusal">The player may not fight it, or cannot pay.</exception>
    public static BattleStartResultEntity BeginBattle(this Call call, BattleStartRequestEntity order, bool isPractice = false) =>
        call.Open(call.FamilyOf(order.stage_id).EnterStage(call, order, isPractice), order, isPractice);

    /// <summary>For tests and tours: opens a practice battle of the first team against any encounter.</summary>
    /// <param name="level">Null for the level of the team's first character.</param>
    public static BattleStartResultEntity Spar(this Call call, string encounter, int? level = null)
    {
        BattleTeam team = call.SendOut(TeamSet.Ordinary, 1, isPractice: true);
        EncounterAtLevel opposition = EncounterTable.Get(encounter).At(level ?? team.Members[0].Character.Level);
        return call.Open(new BattlePlan("", opposition.Encounter.Name, opposition, team), new(), isPractice: true);
    }

    static BattleStartResultEntity Open(this Call call, BattlePlan plan, BattleStartRequestEntity order, bool isPractice)
    {
        Reward[] paid = isPractice ? [] : call.Pay(plan.Cost);
        if (!isPractice)
            call.Did(DeedKind.BattleBegun, order.stage_id);
        BattleStartResultEntity setup = BattleSetup.Of(plan.Team, plan.Opposition, call.Chance.NewSeed());
        (setup.quest_name, setup.stage_name) = (plan.QuestName, plan.StageName);
        plan.Adjust?.Invoke(setup);
        var book = call.Player.Get<BattleBook>();
        book.Receipt = null;
        book.Battle = new OpenBattle(
            order,
            isPractice,
            plan.StageName,
            (BattleMode)setup.battle_mode,
            [.. setup.wave_list.Select(wave => wave.enemy_team_position_list.Length)],
            plan.Team.Growing,
            setup.player_team_hp,
            plan.Cost,
            paid
        )
        {
            Day = call.Today,
            Formed = plan.Team.Formed,
            HasRental = plan.Team.HasRental,
            IsScored = setup.wave_score_list.Length > 0,
        };
        return setup;
    }

    /// <exception cref="Refusal">None is open.</exception>
    public static OpenBattle CurrentBattle(this Call call) =>
        call.Player.Get<BattleBook>().Battle ?? throw new Refusal("このバトルはすでに終了しています。", Refusal.BackToTitle);

    /// <summary>
    /// Closes the open battle, unless the report is a preview, and lets its family give the rewards. A client that didn't get the answer
    /// reports once more; it gets the same answer, and nothing is given twice.
    /// </summary>
    /// <exception cref="Refusal">None is open.</exception>
    public static BattleEndResultEntity EndBattle(this Call call, BattleEndRequestEntity report)
    {
        var book = call.Player.Get<BattleBook>();
        string text = WireJson.Write(report);
        if (book is { Battle: null, Receipt: { } receipt } && receipt.Report == text)
            return WireJson.Read<BattleEndResultEntity>(receipt.Answer);
        var battle = new BattleReport(call.CurrentBattle(), report);
        if (!battle.IsPreview)
            book.Battle = null;
        BattleEndResultEntity result = BattleResults.Tell(call, battle, settle: told => Settle(call, battle, told));
        if (!battle.IsPreview)
            book.Receipt = new BattleReceipt(text, WireJson.Write(result));
        return result;
    }

    static void Settle(Call call, BattleReport battle, BattleEndBattleResultDataEntity result)
    {
        if (battle.Start.IsPractice)
            return;
        IQuestFamily family = call.FamilyOf(battle.Start.Stage);
        if (battle.Report.is_retire.IsSet())
            GiveUp(call, family, battle.Start);
        else if (!battle.IsWon && !family.RewardsDefeats(battle.Start.Stage))
            Refund(call, battle.Start.Paid, keptStamina: 1);
        family.Settle(call, battle, result);
        foreach ((DeedKind kind, int count) in battle.IsPreview ? [] : battle.Deeds)
            call.Did(kind, battle.Start.Stage, Math.Clamp(count, 0, MostDeeds));
    }

    /// <summary>Gives up the open battle, if there is one.</summary>
    internal static void AbandonBattle(this Call call)
    {
        var current = call.Player.Get<BattleBook>();
        current.Receipt = null;
        if (current.Battle is not { } left)
            return;
        current.Battle = null;
        if (!left.IsPractice && FindFamily(call, left.Stage) is { } family)
            GiveUp(call, family, left);
    }

    /// <summary>Giving up costs what the client's question says: mostly one point of stamina, and nothing else.</summary>
    static void GiveUp(Call call, IQuestFamily family, OpenBattle battle)
    {
        Refund(call, battle.Paid, family.StaminaForGivingUp);
        family.GiveBack(call, battle);
        if (battle.HasRental)
            call.Player.Get<TeamBook>().Rentals.TakeBack(battle.Day);
    }

    static void Refund(Call call, Reward[] paid, int keptStamina) =>
        call.WithoutDeeds()
            .Grant(
                paid.Select(price =>
                    price.Kind == RewardKind.Stamina ? price with { Count = Math.Max(0, price.Count - keptStamina) } : price
                )
            );
}
