namespace VEM.Vote;

/// <summary>The screen for voting: the player picks a character, and spends tickets on her.</summary>
[SubScreen(PopuplaritySubPresenterType.Top, "Assets/Prefabs/View/Popuplarity/PopuplarityTopView.prefab")]
public sealed class PopuplarityTopPresenter(PopuplarityTopModel model, PopuplarityTopView view)
    : PresenterBase<PopuplarityTopModel, PopuplarityTopView>(model, view)
{
    const float PauseSeconds = 0.5f;
    const float LingerSeconds = 2;

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Popuplarity;
        model.InjectData((await Fetch<PopuplarityTopRepository>(ApiName.PopuplarityTop)).result);
        HeaderController.InjectData(
            RepositoryClient.Envelope!.user_data,
            useBackBtn: true,
            TextType.POPUPLARITY_VOTE,
            useHeaderElements: true,
            isHelpButton: true
        );
        view.UpdateList(model, fromTop: true);
        view.UpdateCost(model.CostItem);
        await Task.WhenAll(view.LoadSkeletonAsset(), view.UpdateCharacterView(model.Selected), ScreenMusic.PlayHome());
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickList, position => UpdateUnit(model.Rows[position].Unit), Se.Select);
        On(view.OnClickFilterMode, Filter, Se.Select);
        On(view.OnClickVote, Vote, Se.Select);
        On(view.OnClickHistory, () => Ask<PopupVoteHistoryListPresenter>(new PopupVoteHistoryListModel(model.VotedRows)), Se.Select);
        On(view.OnClickReward, () => ShowRewards("人気投票報酬", model.Rewards), Se.Select);
    }

    protected override Task Open() => OpenScene(isFooter: false);

    protected override Task AfterOpen() => ShowSubTutorial();

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Popuplarity, new PopuplarityPresenterElementsModel(HomePopuplarityIconPhase.Open));

    async Task UpdateUnit(PopuplarityUnitModel unit)
    {
        // Mark the row first: the animation of the spotlight takes a while.
        model.Select(unit);
        view.UpdateList(model);
        await Wait(view.CloseSpotLight());
        await Wait(view.UpdateCharacterView(unit));
        await Wait(view.OpenSpotLight(isWide: false));
    }

    Task Filter(ModeChangeType mode)
    {
        model.FilterMode = mode;
        view.UpdateList(model, fromTop: true);
        return model.ShownRows.FirstOrDefault() is { IsSelect: false } first ? UpdateUnit(first.Unit) : Task.CompletedTask;
    }

    async Task Vote()
    {
        if (model.Selected is not { } unit)
            return;
        var check = new PopupVoteCheckModel(unit, model.CostItem);
        if ((await Ask<PopupVoteCheckPresenter>(check)).BtnId != DialogButton.Yes)
            return;
        var request = new PopuplarityVoteExecRequest { character_id = unit.CharacterId, vote_count = check.UseTicketNum };
        var answer = await Fetch(ApiName.PopuplarityExec, request);
        model.InjectData(answer.result);
        view.UpdateList(model);
        await VoteAnimation(unit, check.VotesAfter);
        if (answer.result.get_reward_data_list is not { Length: > 0 } gained)
            return;
        await PlayEntrances(gained.Select(RewardDetail.Of));
        await ShowRewards("獲得報酬", gained, areGiven: true);
    }

    async Task VoteAnimation(PopuplarityUnitModel unit, int after)
    {
        await Wait(view.CloseSpotLight());
        await Wait(Task.WhenAll(HeaderController.Hide(), view.SettingLayoutOut()));
        await Wait(view.OpenSpotLight(isWide: true));
        view.show.AllowSkip();
        view.Thank(unit.UnitId);
        await Pause();
        view.StartVoteAnim(unit.IndividualVoteCount, after);
        await view.show.Watch(LingerSeconds, Gone);

        FadeManager.Instance.FadeOut(PauseSeconds, FadeColor.black);
        await Pause();
        view.SettingLayoutIn();
        view.UpdateCost(model.CostItem);
        view.UpdateNamePlate(model.Selected);
        HeaderController.Refresh();
        await Wait(HeaderController.Show(HeaderType.Other, forced: true));
        FadeManager.Instance.FadeIn(PauseSeconds, FadeColor.black);
        await Pause();
    }

    Task ShowRewards(string title, IEnumerable<PopuplarityRewardEntity> rewards, bool areGiven = false) =>
        Ask<PopupVoteRewardPresenter>(new PopupVoteRewardModel(title, rewards, model.TotalIndividualVoteCount) { IsGiven = areGiven });

    Task Pause() => Clock.Delay(TimeSpan.FromSeconds(PauseSeconds), Gone);

    async Task Wait(Task motion)
    {
        await motion;
        StopIfOver();
    }
}
