namespace VEM.Missions;

/// <summary>The trophy shelf of the player, or of somebody else.</summary>
[SubScreen(TrophySubPresenterType.Top, "Assets/Prefabs/View/Trophy/TrophyTopView.prefab")]
public sealed class TrophyTopPresenter(TrophyTopModel model, TrophyTopView view, TrophyRootModel root)
    : PresenterBase<TrophyTopModel, TrophyTopView>(model, view)
{
    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Trophy;
        var request = new TrophyTopRequest { open_id = root.OpenId };
        model.InjectTopData((await Fetch(ApiName.TrophyTop, request)).result);
        HeaderController.InjectData(useBackBtn: true, TextType.TROPHY, useHeaderElements: false, isHelpButton: true);
        FooterController.InjectData(FooterBtnType.Home);
        Bind(model.TabModel.SelectedTab, ShowTab);
        await Task.WhenAll(FooterController.Hide(), model.TopUnitData?.Show(view.characterView) ?? Task.CompletedTask);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickTab, model.TabModel.SetSelectedTabValue, Se.Select);
        On(
            view.OnClickList,
            tap => OpenTrophyDetailPopup(model.Rows.ElementAtOrDefault(tap.Type)?.Events.ElementAtOrDefault(tap.Id)),
            Se.Select
        );
        On(view.OnClickChara, () => model.TopUnitData?.PlayTapVoice(view.characterView).Forget());
    }

    protected override Task Open() => OpenScene(isCharaWait: true, headerForce: true, isFooter: false);

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial();
        model.TopUnitData?.PlayTransVoice(view.characterView).Forget();
    }

    /// <summary>
    /// Returns to the previous screen. The friend list gets back its own parameters, so that it opens the same friend's profile again.
    /// </summary>
    protected override Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory()?.Presenter != Presenter.Friend)
            return base.BackbuttonAction();
        SceneController.RemoveLastHistory();
        return LeaveFor(Presenter.Friend, root.Elements, comesBack: false);
    }

    void ShowTab(int tab)
    {
        model.UpdateSubListModel(tab);
        view.UpdateView(model);
    }

    /// <param name="trophies">The trophies of the tapped event; null if the tab was changed at the same time.</param>
    async Task OpenTrophyDetailPopup(TrophyEventDataModel? trophies)
    {
        if (trophies is null)
            return;
        var request = new TrophyDetailRequest
        {
            open_id = root.OpenId,
            quest_id = trophies.Best.quest_id,
            stage_id = trophies.Best.stage_id,
            item_id = trophies.Best.item_id,
        };
        var detail = await Fetch(ApiName.TrophyDetail, request);
        SetStarEffects(isOn: false);
        await Ask<PopupTrophyDetailPresenter>(new PopupTrophyDetailModel(trophies, detail.result));
        SetStarEffects(isOn: true);
    }

    void SetStarEffects(bool isOn)
    {
        foreach (TrophyTopSubListItemModel row in model.Rows)
            row.IsStarEffect = isOn;
        view.UpdateView(model);
    }
}
