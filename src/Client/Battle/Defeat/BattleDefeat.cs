namespace VEM.Battle;

/// <summary>What the player does about a defeat.</summary>
public enum DefeatChoice
{
    GoOn,
    Retry,

    /// <summary>Changes the team.</summary>
    Team,

    /// <summary>Makes the characters stronger.</summary>
    Grow,
}

/// <summary>The end of a lost fight: it says what would help, and waits for the player's choice.</summary>
sealed class BattleDefeat(BattleEnding ending, DefeatView view) : BattleOutcome(ending)
{
    /// <param name="hasResult">What the damage has brought comes next, whichever way is chosen, so there is no rematch yet.</param>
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

    /// <summary>A boss who is called, released or fought by rounds is met by way of the sortie screen alone.</summary>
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
