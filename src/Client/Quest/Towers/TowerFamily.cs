namespace VEM.Quest;

/// <summary>
/// All towers on the sortie screen. Towers with ranks cost nothing and show the score. The others cost one of the day's challenges, and
/// have their own teams.
/// </summary>
[QuestFamily(QuestCategory.Finis)]
[QuestFamily(QuestCategory.FinisEvent)]
public sealed class TowerFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    FinisQuestStageListResultEntity list = new();
    TowerSortiePanel? panel;

    eFinisGateType Tower => Root.ChosenTower();
    bool IsExtra => Tower == eFinisGateType.Extra;
    FinisQuestStageListEntity Floor => list.stage_list.FirstOrDefault(floor => floor.stage_id == Root.StageId) ?? new();

    public override eTeamScreenType ScreenType => Tower.HasRanks() ? eTeamScreenType.NormalFinis : eTeamScreenType.AttrFinis;
    public override SortieCost Cost => Tower.HasRanks() ? SortieCost.Free : SortieCost.Challenges(Root.ChallengeCost);
    public override bool HidesAttribute => !Tower.HasRanks();
    public override bool CountsRentals => !IsExtra;
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.Finis;

    /// <summary>Attribute towers have their own teams, so the chosen one is saved separately.</summary>
    protected override SaveManager.Key SavedTeamKey => Tower.HasRanks() ? base.SavedTeamKey : SaveManager.Key.TowerSelectTeamId;
    protected override ApiName StageEndpoint => IsExtra ? ApiName.ExtraFinisStageDetail : ApiName.FinisStageDetail;

    protected override Teams CreateTeams() => new TowerTeams(this, Tower);

    public override Task Enter() => Task.WhenAll(PlayMusic(), QuestScenery.Tower.Show());

    /// <summary>
    /// Plays the tower's music. For the extra tower on the sortie screen, this does nothing, because <see cref="HasArrows"/> starts the
    /// music there.
    /// </summary>
    async Task PlayMusic()
    {
        if (!IsExtra)
            await ScreenMusic.Play(QuestRootPresenter.Music);
        else if (Root.Type.Value != QuestSubPresenterType.TeamTop)
            await Towers.PlayMusic(await new TowerLists(this).Known(Tower, Root.QuestId));
    }

    public override async Task<bool> HasArrows()
    {
        list = await new TowerLists(this).Known(Tower, Root.QuestId);
        (Root.SelectDifficultyType, Root.ChallengeCost) = ((int)Tower, list.effective_count);
        if (IsExtra)
            await Towers.PlayMusic(list);
        return false;
    }

    public override async Task ShowPanel(ISortie sortie)
    {
        sortie.View.Layout.Show(SortiePart.Conditions, isShown: false);
        if (!Tower.HasRanks())
            return;
        panel = await sortie.LoadPanel<TowerSortiePanel>("Assets/Prefabs/View/Quest/Tower/SortiePanel.prefab");
        sortie.View.Layout.Show(SortiePart.FieldEffects, panel.UpdateView(Floor));
        sortie.View.Layout.Show(SortiePart.ExFinisTeam, IsExtra);
    }

    public override void SubscribeTriggers(ISortie sortie)
    {
        if (panel is not null)
            On(panel.Score.OnClickReward, reward => OpenRewardDetail(RewardDetail.Of(reward)), Se.Select);
    }

    /// <summary>Shows new rewards. Usually the list of floors shows them, but after a battle this screen can open first.</summary>
    public override async Task AfterOpen(ISortie sortie)
    {
        if (TowerRewards.TakeNew(list) is { } rewards)
            await Ask<PopupRewardTrackPresenter>(rewards);
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button switch
        {
            TeamTopButtonType.FieldEffect => Ask<PopupFieldEffectPresenter>(new PopupFieldEffectModel(Floor.stage_field_effect_list)),
            TeamTopButtonType.ExFinisTeam => OpenClearTeamPopup(sortie),
            _ => base.Press(button, sortie),
        };
}
