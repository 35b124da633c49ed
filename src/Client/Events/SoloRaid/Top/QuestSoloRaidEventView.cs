using static VEM.Events.SoloRaidEventTopBtnType;

namespace VEM.Events;

/// <summary>The view of a solo raid's main screen: the boss, the phases below it, and the buttons for the selected phase.</summary>
[FromTemplate]
public sealed class QuestSoloRaidEventView : EventTopView
{
    const int UnlockDelayFrames = 10;

    readonly Subject<int> onClickPhaseIcon = new();
    readonly List<SoloRaidPhaseIconView> phaseIcons = [];

    [FromTemplate]
    public EventBossFigure Boss { get; private set; } = null!;

    /// <summary>The light behind the boss of the challenge stage.</summary>
    SceneObject bossHalo = null!;

    CustomEventView tapBossPanel = null!;
    SpriteView bossName = null!;

    /// <summary>The animation that plays when another phase is shown.</summary>
    TimelinePlayer turning = null!;

    TimelinePlayer poke = null!;
    VEMTextLabel phaseText = null!;
    VEMTextLabel stageName = null!;
    SceneObject phaseIconRoot = null!;

    [FromTemplate]
    Template phaseIconBase = null!;

    ArrowButtonView arrow = null!;
    SceneObject totalScoreRoot = null!;
    QuestSpriteScore totalSpriteScore = null!;
    SceneObject eventEndMark = null!;
    SceneObject challengeCountRoot = null!;
    VEMTextLabel challengeCountText = null!;

    /// <summary>The label of the battle button while the boss is being fought.</summary>
    SceneObject challengingMark = null!;

    SceneObject skipLockIconRoot = null!;
    List<ButtonWrapper> btns = [];

    public Observable<int> OnClickPhaseIcon => onClickPhaseIcon;
    public Observable<int> OnClickStageSelectArrow => arrow.OnClick;
    public Observable<CustomEventData> OnClickBoss => tapBossPanel.OnClick;

    public ButtonWrapper Btn(SoloRaidEventTopBtnType type) => btns[(int)type];

    public override void Initialize()
    {
        tapBossPanel.Initialize(CustomeEventType.Click);
    }

    /// <summary>
    /// Shows what is the same for all phases. A newly unlocked phase keeps its lock icon until <see cref="PlayPhaseIconUnlockAnim"/> is
    /// called.
    /// </summary>
    public Task ShowRaid(SoloRaidEventDataModel data)
    {
        while (phaseIcons.Count < data.Stages.Length)
            phaseIcons.Add(CreatePhaseIcon(phaseIcons.Count));
        foreach (var (place, icon) in phaseIcons.Index())
        {
            icon.Object.SetActive(place < data.Stages.Length);
            if (data.Stages.ElementAtOrDefault(place) is not { } stage)
                continue;
            icon.UpdateView(stage, isLock: stage.IsFirstView || !stage.IsUnlock);
            icon.UpdateBtnDisable(data.IsBarred(stage));
        }

        eventEndMark.SetActive(data.IsEnded);
        Array.ForEach([MockBattle, BossRelease, EnemyDetail], type => Btn(type).Object.SetActive(!data.IsEnded));
        common!.GachaBtn!.Object.SetActive(data.GachaId > 0);
        common.GachaBtn.UpdateInteractable(!data.IsEnded);
        common.MissionBtn!.Object.SetActive(true);
        common.MissionBtn.UpdateInteractable(data.IsEnableMission);
        return bossName.UpdateRender(data.BossNamePath);
    }

    SoloRaidPhaseIconView CreatePhaseIcon(int place)
    {
        var icon = phaseIconBase.Instantiate<SoloRaidPhaseIconView>(phaseIconRoot);
        icon.Btn.Initialize();
        icon.Btn.OnClick.Subscribe(_ => onClickPhaseIcon.OnNext(place));
        return icon;
    }

    /// <returns>Completes when the boss is loaded.</returns>
    public Task UpdateView(SoloRaidEventDataModel data, int index)
    {
        SoloRaidEventStageData stage = data.Stages[index];
        phaseText.SetText(stage.IsChallengeStage ? "CHALLENGE" : $"PHASE <size=150%>{stage.StageNo}</size>");
        stageName.SetText(stage.StageName);
        foreach (var (place, each) in data.Stages.Index())
            phaseIcons[place].UpdateSelect(place == index, data.IsChallenging(each));
        arrow.UpdateActiveLeft(data.Neighbour(index, -1) is not null);
        arrow.UpdateActiveRight(data.Neighbour(index, +1) is not null);
        totalScoreRoot.SetActive(stage.RoundScores.Length > 0);
        totalSpriteScore.UpdateScore(stage.RoundScores.Total());
        bossHalo.SetActive(stage.IsChallengeStage && !data.IsEnded);
        UpdateButtons(data, stage);
        return Boss.Show(stage.EnemyData, isGray: data.IsEnded);
    }

    void UpdateButtons(SoloRaidEventDataModel data, SoloRaidEventStageData stage)
    {
        bool isChallenging = data.IsChallenging(stage);
        var (left, most) = data.CountsOf(stage);
        Btn(Skip).Object.SetActive(stage.IsSkip && !isChallenging && !data.IsEnded);
        Btn(Skip).SetGrayOut(!stage.IsUnlockSkip || left < 1);
        skipLockIconRoot.SetActive(!stage.IsClear);
        Btn(SoloRaidEventTopBtnType.Reward).Object.SetActive(!stage.IsChallengeStage);
        Btn(Ranking).Object.SetActive(stage.IsChallengeStage);
        Btn(RankingReward).Object.SetActive(stage.IsChallengeStage);
        Btn(BossRelease).UpdateInteractable(left > 0 || isChallenging);
        challengingMark.SetActive(isChallenging);
        challengeCountRoot.SetActive(!isChallenging && !data.IsEnded);
        challengeCountText.SetText($"挑戦回数　{left}/{most}");
    }

    public void PlayTurn() => turning.Play();

    public void PlayPoke() => poke.Play();

    public async Task PlayPhaseIconUnlockAnim(SoloRaidEventStageData[] stages)
    {
        SoloRaidPhaseIconView[] opened = [.. phaseIcons.Zip(stages).Where(each => each.Second.IsFirstView).Select(each => each.First)];
        if (opened.Length == 0)
            return;
        await Clock.Frames(UnlockDelayFrames, Gone);
        SoundManager.Instance.PlaySe(Se.Unlock);
        await Task.WhenAll(opened.Select(icon => icon.UnlockAnim()));
    }

    public override Task Hide()
    {
        Boss.Unload();
        return base.Hide();
    }
}
