namespace VEM.Missions;

/// <summary>Reacts to taps on the buttons and the rewards of missions, on all screens and popups that list them.</summary>
/// <param name="receive">Receives the rewards of one mission.</param>
sealed class MissionButtons(ActionPresenter owner, Func<MissionContentModel, Task> receive) : ActionPart(owner)
{
    /// <summary>The mission id that stands for all missions when rewards are requested.</summary>
    public const int All = 0;

    /// <summary>Stands for links that lead to no screen.</summary>
    const Presenter Nowhere = Presenter.PreStart;

    /// <summary>Rewards of this type don't open a detail when they are tapped.</summary>
    public RewardType WithoutDetail { get; init; }

    /// <summary>Opens the screen on which a mission can be done. If null, the mission's link is followed.</summary>
    public Func<MissionContentModel, Task>? Follow { get; init; }

    /// <summary>Called instead of opening a character's detail, if this isn't possible here.</summary>
    public Action? InsteadOfCharacter { get; init; }

    public Task Press(MissionTouch touch) =>
        touch.Button switch
        {
            MissionContentButtonType.Challenge => Challenge(touch.Mission),
            MissionContentButtonType.Receive => receive(touch.Mission),
            MissionContentButtonType.Infomation => Ask<PopupSpecialMissionInformationPresenter>(
                new PopupSpecialMissionInformationModel(touch.Mission.Infomation)
            ),
            _ => OpenDetail(touch.Mission.RewardList.ElementAtOrDefault(touch.Button - MissionContentButtonType.Item01)),
        };

    public async Task OpenDetail(RewardDetail? reward)
    {
        if (reward?.Type == RewardType.Chara && InsteadOfCharacter is not null)
            InsteadOfCharacter();
        else if (reward is not null && reward.Type != WithoutDetail)
            await OpenRewardDetail(reward);
    }

    Task Challenge(MissionContentModel mission)
    {
        if (mission.IsReleaseContent)
            return (Follow ?? FollowLink)(mission);
        OpenSimplePopup(mission.UnlockCondition);
        return Task.CompletedTask;
    }

    static Task FollowLink(MissionContentModel mission)
    {
        PresenterModel next = SceneTransition.GetSceneTransition(
            Nowhere,
            mission.MoveType,
            mission.MoveValue01,
            mission.MoveValue02,
            mission.MoveValue03,
            moveValue4: 0
        );
        bool isThere = next.Presenter == Presenter.Mission && SceneController.CurrentPresenter?.Presenter == Presenter.Mission;
        return next.Presenter == Nowhere || isThere || SceneController.Front is not { } screen
            ? Task.CompletedTask
            : screen.ChangeScene(
                next,
                screen.CreateHeaderHistoryModel(),
                isSimple: next.Presenter is not (Presenter.Home or Presenter.Gacha)
            );
    }
}
