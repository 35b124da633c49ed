namespace VEM.Battle;

/// <summary>The result of event battles. Some kinds only show their rewards. Theme events add a record, solo raids their rounds.</summary>
sealed partial class ZORBattleResultEvent(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    /// <summary>The delay of the message about the damage. It is short, so that even players who tap quickly see the message.</summary>
    const int SharedDamageMilliseconds = 300;

    QuestCategory Category => Ending.Battle.QuestCategory;
    bool IsSoloRaid => Category == QuestCategory.SoloRaidEvent;

    protected override async Task<bool> Sequence()
    {
        // Tell the player about the damage to the boss that all players fight together.
        if (Ending.IsWin && Result.total_damage > 0 && Category == QuestCategory.WorldRaidEvent)
            Later(SharedDamageMilliseconds, () => OpenSimplePopup($"みんなで戦うボスのHPを {Result.total_damage:#,0} けずりました！"));
        if (Ending.IsWin)
            await Winner();
        if (!Ending.IsWin || Category is QuestCategory.SubdueEvent or QuestCategory.StampedeEvent or QuestCategory.WorldRaidEvent)
        {
            if (Ending.HasRewards || (Ending.IsWin && Category != QuestCategory.WorldRaidEvent))
                await RewardGet();
            await RankUp();
            return false;
        }
        if (IsSoloRaid)
            View.Score.ShowAsRound(offersDetail: !IsSoloRaidChallege);
        await Score();
        await RoundScore(Result);
        await Earnings();
        if (IsSoloRaid)
            return IsSoloRaidChallege ? await DecideOnScore() : await ResultEndView(retry: null);
        return await ResultEndView(RematchCost);
    }

    /// <summary>Shows a new record, then the rewards, then a new rank, if there are any.</summary>
    async Task Earnings()
    {
        if (Result.theme_event_data is { is_new_record: 1 } theme)
        {
            View.Score.HideRank();
            await View.Record.Show(theme).WaitAsync(Gone);
            await Tap();
            View.Record.Object.SetActive(false);
        }
        if (Ending.HasRewards)
            await RewardGet();
        await RankUp();
    }
}
