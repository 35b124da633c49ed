using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Starts, ends and skips battles of all quest families. Whether a battle is for practice is known from its start.</summary>
sealed class BattleEndpoints : IEndpoints, IHomePart
{
    public void Add(EndpointTable table)
    {
        table.On<BattleStartRequestEntity, BattleStartRepository>(ApiName.BattleStart, (call, order) =>
            new() { result = call.BeginBattle(order) }
        );
        table.On<BattleStartRequestEntity, BattleStartRepository>(ApiName.MockBattleStart, (call, order) =>
            new() { result = call.BeginBattle(order, isPractice: true) }
        );
        table.On<BattleEndRequestEntity, BattleEndRepository>(ApiName.BattleEnd, End);
        table.On<BattleEndRequestEntity, BattleEndRepository>(ApiName.MockBattleEnd, End);
        table.On<BattleSkipRequestEntity, BattleSkipRepository>(ApiName.BattleSkip, Skip);
    }

    /// <summary>On the home screen no battle can be running. If one is still open, the game was closed during the battle.</summary>
    public void Fill(Call call, HomeDataResultEntity home) => call.AbandonBattle();

    static BattleEndRepository End(Call call, BattleEndRequestEntity report) => new() { result = call.EndBattle(report) };

    static BattleSkipRepository Skip(Call call, BattleSkipRequestEntity order)
    {
        if (order.exec_count < 1 || order.exec_count > StageRules.Values.MostSkips)
            throw Refusal.Notice("スキップの回数が正しくありません。");
        IQuestFamily family = call.FamilyOf(order.stage_id);
        return new() { result = call.Skip(() => family.Skip(call, order) with { AutoSell = order.equip_auto_sell_setting }) };
    }
}
