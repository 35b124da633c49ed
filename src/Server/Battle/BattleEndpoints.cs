using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Starts, ends and skips battles of all quest families. Whether a battle is for practice is known from its start.</summary>
sealed class BattleEndpoints : IEndpoints, IHomePart
{
    public void Add(EndpointTable table)
    {
        table.On<BattleStartRequestEntity, BattleStartResultEntity>(ApiName.BattleStart, (call, order) => call.BeginBattle(order));
        table.On<BattleStartRequestEntity, BattleStartResultEntity>(ApiName.MockBattleStart, (call, order) =>
            call.BeginBattle(order, isPractice: true)
        );
        table.On<BattleEndRequestEntity, BattleEndResultEntity>(ApiName.BattleEnd, End);
        table.On<BattleEndRequestEntity, BattleEndResultEntity>(ApiName.MockBattleEnd, End);
        table.On<BattleSkipRequestEntity, BattleSkipResultEntity>(ApiName.BattleSkip, Skip);
    }

    /// <summary>On the home screen no battle can be running. If one is still open, the game was closed during the battle.</summary>
    public void Fill(Call call, HomeDataResultEntity home) => call.AbandonBattle();

    static BattleEndResultEntity End(Call call, BattleEndRequestEntity report) => call.EndBattle(report);

    static BattleSkipResultEntity Skip(Call call, BattleSkipRequestEntity order)
    {
        if (order.exec_count < 1 || order.exec_count > StageRules.Values.MostSkips)
            throw Refusal.Notice("スキップの回数が正しくありません。");
        IQuestFamily family = call.FamilyOf(order.stage_id);
        return call.Skip(() => family.Skip(call, order) with { AutoSell = order.equip_auto_sell_setting });
    }
}
