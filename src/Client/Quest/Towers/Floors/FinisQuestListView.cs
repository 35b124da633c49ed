/*
 * Puts a tower's model on the screen and turns touches into streams for the presenter. Build fills
 * everything once per tower: the rows, the panel for its kind of tower, the next reward and the
 * background. After that, ShowFloor redraws only what depends on the current floor, and ShowMoving
 * switches the buttons off while the list scrolls. The fields nextReward and prizes hold what the
 * icons show at the moment, so that a touch opens the right reward.
 */
namespace VEM.Quest;

/// <summary>
/// A tower from the ground to its roof, and beside it the score or the rewards of the floor that the player is looking at.
/// </summary>
[FromTemplate]
public sealed class FinisQuestListView : SubViewBase
{
    /// <summary>
    /// The rows report through these two subjects, so a listener can subscribe before there are any
    /// rows.
    /// </summary>
    readonly Subject<FinisQuestStageListEntity> onClickEnemyBtn = new();
    readonly Subject<FinisQuestStageListEntity> onClickFieldEffectBtn = new();
    FinisQuestStageAchievedListEntity? nextReward;
    FinisQuestStageRewardListEntity[] prizes = [];

    TowerClimb climb = null!;
    FinisTowerBg towerBg = null!;
    ButtonWrapper upButton = null!;
    ButtonWrapper downButton = null!;
    ButtonWrapper startButton = null!;
    VEMTextLabel floorText = null!;
    SceneObject normalTowerRoot = null!;
    TeamTopNormalFinisScoreView score = null!;
    VEMTextLabel nextStarCount = null!;
    CommonIconView nextRewardIcon = null!;
    ButtonWrapper nextRewardButton = null!;
    SceneObject attributeTowerRoot = null!;
    CommonIconView[] rewards = [];
    VEMTextLabel entrants = null!;
    VEMTextLabel challengeText = null!;
    SceneObject extraLimit = null!;
    VEMTextLabel extraLimitText = null!;
    TimelinePlayer warning = null!;
    SceneObject warningFilter = null!;

    public TowerClimb Climb => climb;

    /// <summary>Raised with 1 for up, and with -1 for down.</summary>
    public Observable<int> OnClickDirection => upButton.OnClick.Select(_ => 1).Merge(downButton.OnClick.Select(_ => -1));
    public Observable<Unit> OnClickStart => startButton.OnClick;
    public Observable<Unit> OnClickReward => nextRewardButton.OnClick;
    public Observable<FinisQuestStageListEntity> OnClickEnemyBtn => onClickEnemyBtn;
    public Observable<FinisQuestStageListEntity> OnClickFieldEffectBtn => onClickFieldEffectBtn;

    /// <summary>
    /// The lambdas read prizes and nextReward at the touch, so one subscription serves all floors.
    /// The index stays in range because ShowPrizes hides the icons that have no prize. A touch on
    /// the next reward is dropped when there is none.
    /// </summary>
    public Observable<RewardDetailEntity> OnClickRewrdIcon =>
        rewards
            .Select((icon, place) => icon.OnClick.Select(RewardDetailEntity (_) => prizes[place]))
            .Append(nextRewardIcon.OnClick.Where(_ => nextReward is not null).Select(RewardDetailEntity (_) => nextReward!))
            .Append(score.OnClickReward)
            .Merge();

    public override void Initialize()
    {
        foreach (CommonIconView icon in rewards.Append(nextRewardIcon))
            icon.Initialize(CustomeEventType.Click);
    }

    /// <returns>Completes when the background is loaded.</returns>
    public Task Build(FinisQuestListModel tower)
    {
        warning.Object.SetActive(false);
        // CurrentFloorNum must already be the number of a floor in the model: the list scrolls to
        // it, and ShowFloor looks it up with First, which throws if nothing matches.
        climb.Show(tower.Rows(), tower.CurrentFloorNum);
        foreach (FinisQuestListItemView row in climb.Rows)
        {
            row.OnClickDetailBtn.Subscribe(onClickEnemyBtn.OnNext);
            row.OnClickFieldEffect.Subscribe(onClickFieldEffectBtn.OnNext);
        }
        normalTowerRoot.SetActive(tower.FinisGateType.HasRanks());
        attributeTowerRoot.SetActive(!tower.FinisGateType.HasRanks());
        if (!tower.FinisGateType.HasRanks())
            entrants.SetText(tower.Entrants);
        extraLimit.SetActive(tower.FinisGateType == eFinisGateType.Extra);
        // The text is set for every tower. Without period data only its fixed characters remain,
        // but extraLimit is active just for the extra tower.
        extraLimitText.SetText(tower.ExtraLimit);
        challengeText.SetText($"{tower.Answer.effective_count}<size=70%> / {tower.Answer.limit_count}</size>");
        UpdateNextReward(tower.Answer.next_reward.remain_value, tower.NextReward);
        ShowFloor(tower);
        return towerBg.Initialize(climb, tower);
    }

    /// <summary>
    /// A null reward means that no step of the score track is left, or that there is no such track.
    /// The remaining points are then ignored. With steps at 100 and 200 and a score of 100, the
    /// next one is 200, because a step must lie above the score.
    /// </summary>
    void UpdateNextReward(int remaining, FinisQuestStageAchievedListEntity? next)
    {
        nextReward = next;
        nextStarCount.SetText(next is null ? "すべて獲得" : $"<size=16>あと</size>{remaining}<size=16>PT</size>");
        if (next is null)
            nextRewardIcon.UpdateToBlank();
        else
            nextRewardIcon.ShowPrize(next);
    }

    public void ShowFloor(FinisQuestListModel tower)
    {
        FinisQuestStageListEntity floor = tower.Current;
        floorText.SetText($"{floor.stage_no}<size=60%>F</size>");
        // TowerTopNum is the count of floors, so this comparison relies on floors numbered from 1
        // without gaps.
        upButton.Object.SetActive(floor.stage_no < tower.TowerTopNum);
        downButton.Object.SetActive(floor.stage_no > 1);
        // In an attribute tower whose challenge floor is 5, the button on floor 3 reads 5Fへ and
        // can be pressed. On floor 5 it reads 出撃準備, and is disabled once that floor is cleared.
        startButton.UpdateText(tower.StartLeadsAway ? $"{tower.ChallengeFloor}Fへ" : "出撃準備");
        startButton.UpdateInteractable(tower.CanPressStart);
        warningFilter.SetActive(FinisQuestSubListItemModel.IsUpper(floor));
        if (tower.FinisGateType.HasRanks())
            score.UpdateScore(floor);
        else
            ShowPrizes(floor.stage_reward_list ?? []);
    }

    void ShowPrizes(FinisQuestStageRewardListEntity[] shown)
    {
        prizes = shown;
        // With two prizes, places 0 and 1 are filled and the other icons are hidden. Prizes beyond
        // the last icon aren't shown.
        foreach (var (place, icon) in rewards.Index())
        {
            icon.Object.SetActive(place < prizes.Length);
            if (place >= prizes.Length)
                continue;
            icon.ShowPrize(prizes[place]);
            icon.UpdateHasReceived(prizes[place].is_receive.IsSet());
        }
    }

    /// <summary>
    /// Nothing here switches the buttons on again. That happens in ShowFloor, which the presenter
    /// calls when the list arrives at a floor.
    /// </summary>
    public void ShowMoving()
    {
        upButton.Object.SetActive(false);
        downButton.Object.SetActive(false);
        startButton.UpdateInteractable(false);
    }

    /// <summary>Plays the warning. It stays and blocks all touches until <see cref="Build"/> is called again.</summary>
    public Task ShowWarning()
    {
        BattleSe.Play(SoundData.BattleSe.Warning);
        warning.Object.SetActive(true);
        return warning.PlayToEnd();
    }

    public override Task Hide()
    {
        // The pictures come back only through Build, so the view needs a new Build before it is
        // shown again.
        towerBg.Release();
        return base.Hide();
    }
}
