namespace VEM.Battle;

/// <summary>What the player can do after a defeat.</summary>
public enum DefeatChoice
{
    GoOn,
    Retry,

    /// <summary>Change the team.</summary>
    Team,

    /// <summary>Strengthen the characters.</summary>
    Grow,
}

/// <summary>The screen after a lost fight. It gives hints and waits for the player's choice.</summary>
sealed class BattleDefeat(BattleEnding ending, DefeatView view) : BattleAftermath(ending)
{
    /// <param name="hasResult">Whether a result screen follows, with the rewards for the damage. If so, no rematch is offered yet.</param>
    public async Task<DefeatChoice> Play(IReadOnlyList<DefeatHint> hints, bool hasResult)
    {
        var detour = new TaskCompletionSource<DefeatChoice>();
        view.Show(hints, canLeave: Ending.Battle.Briefing is not null);
        On(view.OnClickTeam, () => detour.TrySetResult(DefeatChoice.Team), MenuSe.Next);
        On(view.OnClickGrow, () => detour.TrySetResult(DefeatChoice.Grow), MenuSe.Next);
        Task<bool> end = ResultEndView(view.End, hasResult || !CanRetry ? null : RematchCost);
        if (await Task.WhenAny(end, detour.Task) == detour.Task)
            return await detour.Task;
        return await end ? DefeatChoice.Retry : DefeatChoice.GoOn;
    }

    /// <summary>
    /// Whether a rematch can be offered. Battles of the quest categories below must be started from the sortie screen, unless they are for
    /// practice.
    /// </summary>
    bool CanRetry =>
        !Ending.Battle.IsStory
        && (
            Ending.Battle.IsMockBattle
            || Ending.Battle.QuestCategory
                is not (
                    QuestCategory.Camp
                    or QuestCategory.SubdueEvent
                    or QuestCategory.StampedeEvent
                    or QuestCategory.WorldRaidEvent
                    or QuestCategory.SoloRaidEvent
                )
        );
}
