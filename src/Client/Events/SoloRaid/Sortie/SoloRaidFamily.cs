namespace VEM.Events;

/// <summary>A solo raid on the sortie screen. It shows the next round, or the round that was chosen for practice.</summary>
[QuestFamily(QuestCategory.SoloRaidEvent)]
public sealed class SoloRaidFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<SoloRaidEventDataModel>(owner, root)
{
    TeamTopSoloRaidView panel = null!;

    SoloRaidEventStageData Phase => Data.SortieStage;
    SoloRaidStageDetailResultEntity Detail => (SoloRaidStageDetailResultEntity)Stage;

    /// <summary>
    /// Whether the fight against the phase's boss has begun. In normal phases it always has, because unlocking the boss begins it, and this
    /// screen opens only afterwards. In the challenge stage, the first battle begins it.
    /// </summary>
    bool IsBegun => !Phase.IsChallengeStage || Data.IsChallenging(Phase);
    bool HasBonus => Data.EffectUnitListData.Count + Data.EffectSisterListData.Count > 0;

    public override eTeamScreenType ScreenType => eTeamScreenType.SoloRaidEvent;
    public override TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Camp;
    public override bool IsPractice => Data.IsMockBattle;
    public override bool IsBonusOff => !HasBonus;
    public override bool OffersBonusChoice => HasBonus;

    /// <summary>The cost of beginning the fight. It is paid only once, no matter how many rounds and attempts follow.</summary>
    public override SortieCost Cost =>
        IsPractice || IsBegun ? SortieCost.Free : SortieCost.Challenges(Detail.challenge_count) with { Caption = "戦闘回数" };

    protected override SaveManager.Key SavedTeamKey => SaveManager.Key.SoloRaidSelectTeamId;

    protected override Teams CreateTeams() => new SoloRaidTeams(this, Current);

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new SoloRaidStageDetailRequestEntity
        {
            stage_id = choice.StageId,
            is_challenge = Phase.IsChallengeStage ? 1 : 0,
            wave = Data.Round,
        };
        return (await Fetch(ApiName.SoloRaidEventStageDetail, request)).result;
    }

    protected override void FillStart(BattleStartRequestEntity request, bool isPractice) => request.wave_count = Detail.wave_count;

    protected override void OnStarted(bool isPractice)
    {
        if (!isPractice)
            Data.NoteChallenge(Phase);
    }

    public override async Task ShowPanel(ISortie sortie)
    {
        TeamTopTypeChange layout = sortie.View.Layout;
        layout.Show(SortiePart.SpecialAttack, HasBonus);
        layout.Show(SortiePart.Ranking, Phase.IsChallengeStage);
        layout.Show(SortiePart.Retire, !IsPractice && IsBegun);
        panel = await sortie.LoadPanel<TeamTopSoloRaidView>("Assets/Prefabs/View/Quest/Event/SoloRaid/SortiePanel.prefab");
        panel.UpdateView(Phase, Detail, IsPractice);
    }

    public override void SubscribeTriggers(ISortie sortie) =>
        On(panel.Rewards.OnClickRewardIcon, reward => OpenRewardDetail(reward), Se.Select);

    public override Task AfterOpen(ISortie sortie) => new SoloRaidRanking(this, Data).Reopen(Root.StageId);

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button switch
        {
            TeamTopButtonType.SoloRaidRetire => OpenRetirePopup(),
            TeamTopButtonType.SoloRaidClearTeam => OpenClearTeamPopup(sortie, Detail.wave_count),
            TeamTopButtonType.SoloRaidRanking => new SoloRaidRanking(this, Data).Open(Root.StageId),
            TeamTopButtonType.SoloRaidScoreChange => ChangeScoreView(),
            _ => base.Press(button, sortie),
        };

    Task ChangeScoreView()
    {
        panel.Scores.ChangeScoreView();
        return Task.CompletedTask;
    }

    async Task OpenRetirePopup()
    {
        // Retiring from the challenge stage loses no damage, because its bosses recover after each battle. Its ranking keeps the best
        // attempt.
        string consequences = Phase.IsChallengeStage
            ? "消費した挑戦回数は返却されません\n※ラウンド1に戻りますが、ランキングは変わりません"
            : "消費した挑戦回数は返却されます\n※勝ったラウンドと、ボスに与えたダメージは失われます";
        if (!await CheckDialogPopup("確認", $"現在解放中のボスをリタイアしますか？\n{consequences}"))
            return;
        await Fetch(ApiName.SoloRaidEventStageRetire, new SoloRaidEventStageRetireRequest { stage_id = Root.StageId });
        await FadeOut();
        GoBack();
    }
}
