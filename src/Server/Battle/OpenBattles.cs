using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A battle that has been started and not ended: all that its end is judged by.</summary>
/// <param name="Order">As the client asked for it.</param>
/// <param name="Enemies">How many each wave has, reserves included.</param>
/// <param name="Characters">By lane; 0 for one who is borrowed.</param>
/// <param name="Paid">What the cost has taken from the player.</param>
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

    /// <summary>The saved team as it set out. What it earns goes by this, whatever has become of it since.</summary>
    public Team Formed { get; init; } = Team.Empty;

    /// <summary>Its player may look at a win's score before deciding on it.</summary>
    public bool IsScored { get; init; }
}

/// <summary>
/// The server does not replay battles: it trusts what the client reports, but only for the one battle that the account has open,
/// and only once.
/// </summary>
public static class OpenBattles
{
    /// <exception cref="Refusal">No family has the stage.</exception>
    public static IQuestFamily FamilyOf(this Call call, int stage) =>
        call.World.Features.All<IQuestFamily>().SingleOrDefault(family => family.Has(stage))
        ?? throw Refusal.Notice("そのステージは見つかりません。");

    /// <summary>Pays for a battle and opens it, with a fresh seed. One that was left open is given up, with what it cost.</summary>
    /// <exception cref="Refusal">The player may not fight it, or cannot pay.</exception>
    public static BattleStartResultEntity BeginBattle(this Call call, BattleStartRequestEntity order, bool isPractice = false) =>
        call.Open(call.FamilyOf(order.stage_id).Admit(call, order, isPractice), order, isPractice);

    /// <summary>For tests and tours: opens a practice battle of the first team against any encounter.</summary>
    /// <param name="level">Without it, that of the team's first character.</param>
    public static BattleStartResultEntity Spar(this Call call, string encounter, int? level = null)
    {
        BattleTeam team = call.SendOut(TeamSet.Ordinary, 1, isPractice: true);
        Opposition opposition = EncounterTable.Get(encounter).At(level ?? team.Members[0].Character.Level);
        return call.Open(new Engagement("", opposition.Encounter.Name, opposition, team), new(), isPractice: true);
    }

    static BattleStartResultEntity Open(this Call call, Engagement plan, BattleStartRequestEntity order, bool isPractice)
    {
        Reward[] paid = isPractice ? [] : call.Pay(plan.Cost);
        if (!isPractice)
            call.Did(DeedKind.BattleBegun, order.stage_id);
        BattleStartResultEntity setup = BattleSetup.Of(plan.Team, plan.Opposition, call.Chance.NewSeed());
        (setup.quest_name, setup.stage_name) = (plan.QuestName, plan.StageName);
        plan.Adjust?.Invoke(setup);
        call.Player.Get<BattleBook>().Battle = new OpenBattle(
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
            Formed = plan.Team.Formed,
            IsScored = setup.wave_score_list.Length > 0,
        };
        return setup;
    }

    /// <exception cref="Refusal">None is open.</exception>
    public static OpenBattle CurrentBattle(this Call call) =>
        call.Player.Get<BattleBook>().Battle ?? throw new Refusal("このバトルはすでに終了しています。");

    /// <summary>Uses the open battle up, unless the report is a preview, and lets its family settle it.</summary>
    /// <exception cref="Refusal">None is open.</exception>
    public static BattleEndResultEntity EndBattle(this Call call, BattleEndRequestEntity report)
    {
        var battle = new EndedBattle(call.CurrentBattle(), report);
        if (!battle.IsPreview)
            call.Player.Get<BattleBook>().Battle = null;
        return BattleResults.Tell(call, battle, settle: result =>
        {
            if (battle.Start.IsPractice)
                return;
            IQuestFamily family = call.FamilyOf(battle.Start.Stage);
            if (report.is_retire > 0 || (!battle.IsWon && !family.PaysDefeats(battle.Start.Stage)))
                Refund(call, battle.Start.Paid);
            family.Settle(call, battle, result);
        });
    }

    /// <summary>Counts a battle that was left open, if there is one, as retired from.</summary>
    internal static void AbandonBattle(this Call call)
    {
        var current = call.Player.Get<BattleBook>();
        if (current.Battle is not { } left)
            return;
        current.Battle = null;
        Refund(call, left.Paid);
    }

    /// <summary>Giving up costs one point of stamina and no item, as the client's question promises; so does fighting on in vain.</summary>
    static void Refund(Call call, Reward[] paid) =>
        call.Quietly()
            .Grant(paid.Select(price => price.Kind == RewardKind.Stamina ? price with { Count = Math.Max(0, price.Count - 1) } : price));
}
