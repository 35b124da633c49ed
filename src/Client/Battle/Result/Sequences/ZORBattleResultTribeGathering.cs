namespace VEM.Battle;

/// <summary>The result of a camp quest: the remaining HP of its boss, also after a defeat. There is no rematch.</summary>
sealed class ZORBattleResultTribeGathering(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    protected override async Task<bool> Sequence()
    {
        var camp = CampResultData.Of(Ending);
        if (Ending.IsWin)
        {
            await Winner();
            SetZoomChaeacter();
        }
        View.Camp.Show(camp, Result, showsBoss: !Ending.IsWin);
        if (Ending.IsWin && !Ending.Battle.IsMockBattle)
        {
            await Watch(View.Camp.Timeline, canSkip: false);
            await RewardGet();
            await RankUp();
        }
        return await ResultEndView(retry: null);
    }
}
