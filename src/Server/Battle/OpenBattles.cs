using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A battle that has been started and not ended.</summary>
/// <param name="Order">As the client asked for it.</param>
/// <param name="Seed">Of the battle's own random source.</param>
public sealed record OpenBattle(BattleStartRequestEntity Order, int Seed, bool IsPractice, DateTimeOffset Begun)
{
    public int Stage => Order.stage_id;
}

/// <summary>
/// The server does not replay battles: it trusts what the client reports, but only for the one battle that the account has open,
/// and only once.
/// </summary>
public static class OpenBattles
{
    [Document("battle")]
    sealed class Current
    {
        public OpenBattle? Battle { get; set; }
    }

    /// <exception cref="Refusal">No family has the stage.</exception>
    public static IQuestFamily FamilyOf(this Call call, int stage) =>
        call.World.Features.All<IQuestFamily>().SingleOrDefault(family => family.Has(stage))
        ?? throw Refusal.Notice("そのステージは見つかりません。");

    /// <summary>Pays for a battle and opens it. One that was left open is given up, with what it cost.</summary>
    /// <exception cref="Refusal">The player may not fight it, or cannot pay.</exception>
    public static OpenBattle BeginBattle(this Call call, BattleStartRequestEntity order, bool isPractice = false)
    {
        var battle = new OpenBattle(order, call.Chance.NewSeed(), isPractice, call.Now);
        IReadOnlyList<Reward> cost = call.FamilyOf(battle.Stage).Admit(call, battle);
        if (!isPractice)
        {
            call.Pay(cost);
            call.Did(DeedKind.BattleBegun, battle.Stage);
        }
        return call.Player.Get<Current>().Battle = battle;
    }

    /// <exception cref="Refusal">None is open.</exception>
    public static OpenBattle CurrentBattle(this Call call) =>
        call.Player.Get<Current>().Battle ?? throw new Refusal("このバトルはすでに終了しています。");

    /// <summary>Uses the open battle up, and lets its family settle it.</summary>
    /// <exception cref="Refusal">None is open.</exception>
    public static OpenBattle EndBattle(this Call call, BattleEndRequestEntity report, BattleEndResultEntity answer)
    {
        OpenBattle battle = call.CurrentBattle();
        call.Player.Get<Current>().Battle = null;
        if (!battle.IsPractice)
            call.FamilyOf(battle.Stage).Settle(call, battle, report, answer);
        return battle;
    }
}
