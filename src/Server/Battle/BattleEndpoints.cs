using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The start, the end and the skip of every family's battles. Whether an end is for practice, its start has said.</summary>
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

    /// <summary>Nobody is at home while a battle goes on: the game was closed in the middle of one that is still open.</summary>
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
