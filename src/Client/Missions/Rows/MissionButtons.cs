namespace VEM.Missions;

/// <summary>What the buttons and the rewards of a mission's row do, wherever the row stands.</summary>
/// <param name="receive">Receives one mission.</param>
sealed class MissionButtons(ActionPresenter owner, Func<MissionContentModel, Task> receive) : ActionPart(owner)
{
    /// <summary>As a request's mission: all that can be received.</summary>
    public const int All = 0;

    /// <summary>Stands for the links that name no screen.</summary>
    const Presenter Nowhere = Presenter.PreStart;

    /// <summary>The kind of reward that opens nothing here.</summary>
    public RewardType WithoutDetail { get; init; }

    /// <summary>For an owner who leads to a mission's content by itself.</summary>
    public Func<MissionContentModel, Task>? Follow { get; init; }

    /// <summary>For an owner from whom no way leads to a character's detail.</summary>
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
