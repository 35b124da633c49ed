namespace VEM.Battle;

/// <summary>The result of a tower's floor. The attribute towers have no score, and no rematch.</summary>
sealed class ZORBattleResultFinis(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    /// <summary>
    /// Whether this is a floor of the normal tower or of the extra tower. The floors of other towers have no score and no rematch.
    /// </summary>
    bool IsNewMoon => Ending.Battle.StageID is (>= 40_000_000 and < 40_100_000) or >= 700_000_000;

    protected override async Task<bool> Sequence()
    {
        await Winner(canSkip: false);
        if (!IsNewMoon)
        {
            await RewardGet();
            await RankUp();
            return false;
        }
        View.Score.HideRank();
        await Score(canSkip: false);
        if (Ending.HasRewards)
            await RewardGet();
        await RankUp();
        return await ResultEndView(RetryCost.Free);
    }
}
