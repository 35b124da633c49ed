using VEM.Rules.Battle;

namespace VEM.Battle;

// What happens after a fight: the report to the server, the final animation, the result, and a rematch.
public sealed partial class ZORBattleManager
{
    const int LostEndingMilliseconds = 2000;
    const float LostMusicFade = 0.8f;

    enum BattleResultType
    {
        Noen,
        Win,
        Lose,
    }

    /// <returns>Whether there is another fight.</returns>
    async Task<bool> EndFight(BattleEndStatus status)
    {
        if (status == BattleEndStatus.ReStart)
            return true;
        using IDisposable calm = config.Force(1, Gone);
        ScenarioChoice? choice = await AskReader(status);
        if (choice == ScenarioChoice.Retry)
            return true;
        // If the tutorial's progress can't be saved, the client restarts, so don't go on here.
        if (lesson is { } taught && elements.LessonReplay is null && !await ZORBattleTutorial.Complete(taught))
            Abandon();
        BattleEndResultEntity? end = await EndConnect(status);
        // A damage challenge ends when its time is over, but can still count as won.
        bool isWin = end?.battle_result_type == (int)BattleResultType.Win && (status is BattleEndStatus.Win or BattleEndStatus.TimeOver);
        outcome.IsClear = isWin || choice == ScenarioChoice.Pass;
        await ShowFinalAnimation(status, isWin, isSounded: choice is not null);
        return end is not null && await ShowOutcome(status, end, isWin, choice);
    }

    static bool IsLost(BattleEndStatus status) => status is BattleEndStatus.Lose or BattleEndStatus.TimeOver;

    /// <summary>Asks the player how to go on after a lost story battle.</summary>
    /// <returns>Null after any other battle: only a story can go on after a defeat.</returns>
    async Task<ScenarioChoice?> AskReader(BattleEndStatus status)
    {
        if (!elements.IsStory || !IsLost(status))
            return null;
        SoundDefeat();
        return await menu!.AskScenarioRetry();
    }

    /// <param name="isSounded">Whether the sound of the defeat has already been played.</param>
    async Task ShowFinalAnimation(BattleEndStatus status, bool isWin, bool isSounded)
    {
        if (isWin)
        {
            await stage.enemyView.SetAlphaOut();
            return;
        }
        if (!IsLost(status))
            return;
        if (!isSounded)
            SoundDefeat();
        await ShowLostEnding(status == BattleEndStatus.Lose ? view.loseDirector : view.timeOverDirector);
    }

    /// <returns>Whether there is another fight.</returns>
    async Task<bool> ShowOutcome(BattleEndStatus status, BattleEndResultEntity end, bool isWin, ScenarioChoice? choice)
    {
        var ending = new BattleEnding(elements, end.battle_result_data, stage.Main.Statistics, isWin) { WayBack = elements.WayBack(isWin) };
        bool isDefeat = IsLost(status) && end.battle_result_type == (int)BattleResultType.Lose;
        bool hasResult = isWin || (isDefeat && CountsWhenLost(status, ending));
        if (isDefeat && lesson is null && choice != ScenarioChoice.Pass)
            outcome.Choice = await ShowDefeat(ending, status, hasResult);
        bool isAgain = outcome.Choice == DefeatChoice.Retry || (hasResult && await ShowResult(ending));
        return isAgain && await RematchStart(ending.Result);
    }

    static void SoundDefeat()
    {
        BattleSe.Play(SoundData.BattleSe.Lose);
        SoundManager.Instance.StopBgm(-1, LostMusicFade);
    }

    async Task<DefeatChoice> ShowDefeat(BattleEnding ending, BattleEndStatus status, bool hasResult)
    {
        using var defeat = new BattleDefeat(ending, view.defeat);
        using CancellationTokenRegistration stop = Gone.Register(defeat.Dispose);
        return await defeat.Play(DefeatHint.Of(stage.Main.Fight, status, ending), hasResult);
    }

    /// <returns>The next screen, and the screen that its back button leads to.</returns>
    (IPresenterModel Next, IHistoryModel? Back) NextScreen() =>
        outcome.Choice switch
        {
            _ when elements.LessonReplay is not null => (new PresenterModel(Presenter.Home, null), null),
            _ when lesson is not null => (new PresenterModel(Presenter.TutorialCheck, null), null),
            DefeatChoice.Team when elements.Briefing is { } briefing => (briefing.WayBack, null),
            DefeatChoice.Grow => (new PresenterModel(Presenter.Chara, Training()), elements.Briefing?.WayBack),
            _ => (elements.WayBack(outcome.IsClear), null),
        };

    /// <summary>Returns the page on which the team's weakest member is strengthened. Its arrows lead to the other members.</summary>
    IPresenterElementsModel? Training() =>
        elements.Briefing is { Trainees: [_, ..] trainees } ? CharaRootModel.WayTo(CharaDetailTabType.StrengthenChara, trainees) : null;

    /// <summary>
    /// Returns whether a lost battle still has a result screen. Camp battles have one, and battles of some events if the damage has brought
    /// rewards.
    /// </summary>
    static bool CountsWhenLost(BattleEndStatus status, BattleEnding ending) =>
        ending.Battle.QuestCategory switch
        {
            QuestCategory.Camp => status == BattleEndStatus.Lose,
            QuestCategory.SubdueEvent or QuestCategory.WorldRaidEvent => IsLost(status) && ending.HasRewards,
            _ => false,
        };

    /// <returns>Whether the player wants a rematch.</returns>
    async Task<bool> ShowResult(BattleEnding ending)
    {
        await FadeToBlack(fadeTime);
        view.HideEndings();
        stage.ClearField();
        FadeManager.Instance.FadeIn(fadeTime, FadeColor.black);
        return await ZORBattleResult.Play(ending, view.resultRoot, Gone);
    }

    /// <returns>False if the server has refused the rematch. The player has been told why.</returns>
    async Task<bool> RematchStart(BattleEndBattleResultDataEntity last)
    {
        BattleStartRequestEntity order = elements.Order;
        bool paysItem = RetryCost.PaysItem(last.retry_data, GameManager.Instance.SaveManager.PrefersChallengeItem);
        order.cost_type = paysItem ? BattleStartRequestEntity.CostTypeItem : BattleStartRequestEntity.CostTypePrice;
        ApiName api = elements.IsMockBattle ? ApiName.MockBattleStart : ApiName.BattleStart;
        if (await TryFetch(api, order) is not { } answer)
        {
            // The server usually refuses a rematch because of the team, so lead to the screen where the team can be changed. If the event
            // has ended, that screen would only repeat the refusal.
            if (RepositoryClient.Envelope?.error_msg?.Contains(RefusalText.Ended) != true)
                outcome.Choice = DefeatChoice.Team;
            return false;
        }
        elements = elements with { BattleStartResult = answer.result };
        return true;
    }

    /// <returns>Null if the server has refused the report. The player has been told why.</returns>
    async Task<BattleEndResultEntity?> EndConnect(BattleEndStatus status)
    {
        var report = new BattleEndRequestEntity
        {
            is_retire = status == BattleEndStatus.Retire ? 1 : 0,
            is_score_result = elements.BattleStartResult.wave_score_list is { Length: > 0 } ? 1 : 0,
            battle_data = stage.Main.Statistics,
        };
        ApiName api = elements.IsMockBattle ? ApiName.MockBattleEnd : ApiName.BattleEnd;
        return (await TryFetch(api, report))?.result;
    }

    Task ShowLostEnding(TimelinePlayer ending)
    {
        ending.Object.SetActive(true);
        ending.Play();
        return Clock.Delay(LostEndingMilliseconds, Gone);
    }
}
