namespace VEM.Team;

// The stage: showing it, turning to another, fighting and skipping it.
public sealed partial class TeamTopPresenter
{
    Readiness ReadinessFor(QuestFamily family) => new(model.Shown, family.Cost, family.SkipData);

    public void Redraw()
    {
        if (Family is { } family)
            view.UpdateReadiness(ReadinessFor(family));
    }

    async Task DrawStage()
    {
        if (Family is not { } family)
            return;
        view.Stage.UpdateStageData(family.Stage);
        view.Team.UpdateRecommendedPower(family.Stage.hint_power);
        await family.ShowPanel(this);
        StopIfOver();
        Redraw();
    }

    public async Task ShowStage(StageChoice stage)
    {
        await Family!.Choose(stage);
        await DrawStage();
    }

    public async Task<T> LoadPanel<T>(string template)
        where T : Component =>
        view.Stage.Panel?.Get<T>()
        ?? view.AddPanel<T>(await Load<Template>(template) ?? throw new InvalidOperationException($"{template} could not be loaded."));

    Task PressForStage(TeamTopButtonType button, QuestFamily family) =>
        button switch
        {
            // The left arrow leads to the earlier stage. It comes later in the list, because lists begin with the highest stage.
            TeamTopButtonType.StageLeft => StageMove(family, +1),
            TeamTopButtonType.StageRight => StageMove(family, -1),
            TeamTopButtonType.Start => BattleStart(family),
            TeamTopButtonType.MockBattle => OpenMockBattleStartPopup(family),
            TeamTopButtonType.Skip => Skip(family),
            _ => TestMessage(),
        };

    Task OpenEnemyDetail(QuestStageEnemyEntity enemy, QuestFamily family) =>
        Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy) { IsDamageChallenge = family.HidesEnemyStatus });

    Task OpenStageDetailPopup(QuestFamily family) =>
        Ask<PopupStageDetailPresenter>(new PopupStageDetailModel(family.Stage, ePopupStageDetailTab.Rank));

    Task StageMove(QuestFamily family, int step) => family.Neighbour(step) is { } next ? ShowStage(next) : Task.CompletedTask;

    // Fighting -----------------------------------------------------------------------------------------------------

    async Task BattleStart(QuestFamily family)
    {
        SortieCost cost = family.Cost;
        if (cost is { IsEnough: false, Type: eStageCostType.Stamina })
            await PopupStaminaView();
        else if (!cost.IsEnough)
            OpenSimplePopup(cost.ShortageText);
        else if (family.IsPractice || !family.CountsRentals || !LacksRental())
            await Depart(family, family.IsPractice);
    }

    /// <summary>Returns whether the team has a borrowed sister although no rentals are left, and tells the player so.</summary>
    bool LacksRental()
    {
        bool lacks = model is { Shown.HasBorrowedSister: true, IsUnlimitedSisterRental: false, SisterRentalCount: < 1 };
        if (lacks)
            OpenSimplePopup("シスターのレンタル回数が0回のため出撃できません\nシスターをタップして、はずすか入れ替えてください");
        return lacks;
    }

    async Task OpenMockBattleStartPopup(QuestFamily family)
    {
        if (await CheckDialogPopup("確認", "模擬戦闘を開始しますか？"))
            await Depart(family, isPractice: true);
    }

    async Task Depart(QuestFamily family, bool isPractice)
    {
        // Start the battle on the server before the fade, so that a refusal is shown over this screen and not over black.
        BattlePresenterElementsModel battle = await family.Start(isPractice) with
        {
            Briefing = new BattleBriefing(
                family.Stage,
                model.Shown.GetPower(),
                model.Shown.GetTrainees(),
                family.History(),
                IsForOneAttribute: family.HidesAttribute
            ),
        };
        purpose.SavedTeamId = battle.TeamID;
        await FadeOut();
        if (battle.SubPresenterType != QuestSubPresenterType.TeamTop)
            SceneController.HistoryClear();
        await LeaveFor(Presenter.Battle, battle, comesBack: false);
    }

    // Skipping -----------------------------------------------------------------------------------------------------

    async Task Skip(QuestFamily family)
    {
        if (!ReadinessFor(family).CanSkip)
        {
            if (family.Stage.lock_skip_popup_text is { Length: > 0 } reason)
                OpenSimplePopup(reason);
        }
        else if (family.SkipPrice is { IsStamina: true, MostRuns: 0 })
        {
            await PopupStaminaView();
        }
        else if (
            !(family.SkipCountsRentals && LacksRental())
            && await new StageSkip(this).AskCount(family.SkipPrice, family.Stage.stage_name) is > 0 and int runs
        )
        {
            await Skip(family, runs);
        }
    }

    async Task Skip(QuestFamily family, int runs)
    {
        BattleSkipResultEntity result = await family.Skip(runs);
        await new StageSkip(this).Show(result);
        // The start button appears again where the player has tapped through the rewards.
        view.Guard.Begin();
        await family.AfterSkip(result, runs, this);
        // Fetch the teams again: members may have risen a level, and a borrowed sister has used up one of the day's rentals.
        await FetchTeams(model.Shown.Id);
        await DrawTeam(countsUp: true);
    }
}
