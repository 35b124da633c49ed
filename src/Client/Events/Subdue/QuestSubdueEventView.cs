namespace VEM.Events;

[FromTemplate]
public sealed class QuestSubdueEventView : EventTopView
{
    const string UnlockPath = EventDataModel.AssetPath + "Subdue/subdue_unlock/subdue_unlock_SkeletonData.asset";

    SubdueBossView boss = null!;
    SubdueLadderView ladder = null!;
    QuestMiniSubdueEventView miniSubdueEventView = null!;
    ButtonWrapper rewardBtn = null!;
    SceneObject eventEndMark = null!;
    ButtonWrapper damageChallengeStageBtn = null!;
    VEMTextLabel challengeNote = null!;
    SceneObject locked = null!;
    SceneObject lockIcon = null!;
    SkeletonUiView unlockSkeleton = null!;
    SceneObject damageChallengeRoot = null!;
    VEMTextLabel totalDamageText = null!;
    StepStripView steps = null!;
    ButtonWrapper normalStageBtn = null!;
    ButtonWrapper damageChallengeBtn = null!;

    public SubdueBossView Boss => boss;
    public Observable<Unit> OnClickChallenge => ladder.OnClickChallenge;
    public Observable<Unit> OnClickStageSelectBtn => ladder.OnClickNewest;
    public Observable<int> OnClickStageSelectArrow => ladder.OnClickArrow;

    /// <summary>
    /// Raised with whether the player wants to see the damage challenge. The buttons for there and back lie in the same place.
    /// </summary>
    public Observable<bool> OnClickSwitch =>
        damageChallengeStageBtn.OnClick.Select(_ => true).Merge(normalStageBtn.OnClick.Select(_ => false)).WithoutDoubles();
    public Observable<Unit> OnClickDamageChallenge => damageChallengeBtn.OnClick;

    /// <summary>Raised with the count whose rewards the player wants to see.</summary>
    public Observable<MiniSubdueEventCount> OnClickRewards =>
        rewardBtn.OnClick.Select(_ => MiniSubdueEventCount.Personal).Merge(miniSubdueEventView.OnClick);

    public Task ShowCounts(SubdueEventDataModel data, bool isMini)
    {
        rewardBtn.Object.SetActive(!isMini);
        miniSubdueEventView.Object.SetActive(isMini);
        return isMini ? miniSubdueEventView.Show(data) : Task.CompletedTask;
    }

    /// <summary>Shows everything but the boss, for the normal stage at this position or for the damage challenge.</summary>
    public void ShowFigures(SubdueEventDataModel data, int index)
    {
        common!.UpdateEventItems([data.CoinData]);
        common.StoryBtn!.Object.SetActive(true);
        common.EffectCharaBtn!.Object.SetActive(!data.IsEnded && !data.IsDamageChallenge);
        eventEndMark.SetActive(data.IsEnded);
        ladder.Object.SetActive(!data.IsDamageChallenge);
        ladder.Show(data, index);
        damageChallengeRoot.SetActive(data.IsDamageChallenge);
        damageChallengeStageBtn.Object.SetActive(data is { DamageChallenge: not null, IsDamageChallenge: false });
        if (data.DamageChallenge is not { } challenge)
            return;
        locked.SetActive(challenge.Lock is not null || data is { IsDamageChallengeFirstView: true, IsEnded: false });
        lockIcon.SetActive(true);
        totalDamageText.SetText($"{challenge.StageData.highest_total_damage:#,0}");
        steps.Show(DamageSteps.ByReach(challenge.StageData.hp_step_data));
        challengeNote.SetText(data.IsEnded ? "記録を見る" : "最高記録をねらえ");
        damageChallengeBtn.UpdateText(data.IsEnded ? "終了しました" : "挑戦");
        damageChallengeBtn.UpdateInteractable(!data.IsEnded);
    }

    /// <summary>Plays an animation along the steps that were reached in the damage challenge, if they are visible.</summary>
    public void PlayRecord() => steps.PlayAdvance();

    /// <summary>Plays the animation that breaks the lock of the damage challenge.</summary>
    public async Task UnlockAnim(CancellationToken stop)
    {
        bool isOvertaken = await unlockSkeleton.UpdateRender(UnlockPath, isAdjust: false);
        stop.ThrowIfCancellationRequested();
        if (!isOvertaken && unlockSkeleton.RenderComp?.State is { } state)
        {
            lockIcon.SetActive(false);
            bool isOver = false;
            state.SetAnimation(0, "animation", loop: false).Complete += _ => isOver = true;
            await Clock.Until(() => isOver, stop);
        }
        locked.SetActive(false);
        unlockSkeleton.Unload();
    }

    public override Task Hide()
    {
        boss.Figure.Unload();
        return base.Hide();
    }
}
