using VEM.Rules.Battle;

namespace VEM.Battle;

// What follows a fight: the report to the server, the picture of its end, the result, and a rematch.
public sealed partial class ZORBattleManager
{
    const int LostEndingMilliseconds = 2000;

    enum BattleResultType
    {
        Noen,
        Win,
        Lose,
    }

    /// <returns>Whether there is another fight; if not, the scene has been left.</returns>
    async Task<bool> Conclude(BattleEndStatus status)
    {
        if (status == BattleEndStatus.ReStart)
            return true;
        using IDisposable calm = config.Force(1, Alive);
        if (status is BattleEndStatus.Lose or BattleEndStatus.TimeOver)
            BattleSe.Play(SoundData.BattleSe.Lose);
        BattleEndResultEntity? end = await EndConnect(status);
        bool isClear = end?.battle_result_type == (int)BattleResultType.Win;
        if (isClear)
            await stage.enemyView.SetAlphaOut();
        else if (status is BattleEndStatus.Lose or BattleEndStatus.TimeOver)
            await ShowLostEnding(status == BattleEndStatus.Lose ? view.loseDirector : view.timeOverDirector);
        await Leave(isClear);
        return false;
    }

    /// <returns>None when the server has refused the report; the player has read why.</returns>
    async Task<BattleEndResultEntity?> EndConnect(BattleEndStatus status)
    {
        var report = new BattleEndRequestEntity
        {
            is_retire = status == BattleEndStatus.Retire ? 1 : 0,
            is_score_result = elements.BattleStartResult.wave_score_list is { Length: > 0 } ? 1 : 0,
            battle_data = stage.Main.Statistics,
        };
        ApiName api = elements.IsMockBattle ? ApiName.MockBattleEnd : ApiName.BattleEnd;
        return (await TryFetch<BattleEndRequestEntity, BattleEndRepository>(api, report))?.result;
    }

    Task ShowLostEnding(TimelinePlayer ending)
    {
        ending.Object.SetActive(true);
        ending.Play();
        return Clock.Delay(LostEndingMilliseconds, Alive);
    }
}
