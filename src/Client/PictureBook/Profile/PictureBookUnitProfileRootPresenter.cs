namespace VEM.PictureBook;

/// <summary>
/// The profile of a character. The arrows switch between the characters of her camp. A tab counts as seen when it is shown, and its marks
/// disappear when the player leaves it.
/// </summary>
[SubScreen(PictureBookRootSubPresenterType.Profile, CharaDetailView.Template)]
public sealed class PictureBookUnitProfileRootPresenter(
    PictureBookUnitProfileRootModel model,
    CharaDetailView view,
    PictureBookRootModel root
) : DetailPresenter<PictureBookUnitProfileRootModel, CharaDetailView>(model, view)
{
    const string PageTemplate = "Assets/Prefabs/View/PictureBook/PictureBookUnitProfileRootView.prefab";
    const int VoiceChannel = 0;

    PictureBookUnitProfileRootView page = null!;
    PictureBookUnitEntity[] camp = [];

    /// <summary>
    /// Counts how often a voice was started or stopped, so that only the end of the latest one resets <c>PlayingVoice</c>.
    /// </summary>
    int voiceTurn;

    protected override IReadOnlyList<int> Neighbours => [.. camp.Select(unit => unit.unit_id)];
    protected override int ShownId => root.SelectProfileUnitId;
    protected override bool HasFooter => true;

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.PictureBook;
        camp = root.PictureBookList.CampOf(ShownId);
        if (camp.Length == 0)
        {
            root.Type.Value = PictureBookRootSubPresenterType.Unit;
            Abandon();
        }
        Gone.Register(StopVoice);
        page = await ShowPage<PictureBookUnitProfileRootView>(PageTemplate);
        ShowBars(TextType.PROFILE, FooterBtnType.Home, hasResources: false);
        view.SetButtonActive(CharaDetailButtonType.Gallery, isShown: false);
        await ShowUnit();
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        var directions = new PictureBookDirectionPlayer(this, view);
        On(view.OnClickTab, ChangeTab, Se.Select);
        On(page.OnClickVoiceList, index => PlayVoice(index).Forget());
        On(page.OnClickDirectionList, index => directions.PlayDirection(index, model.Entity), Se.Select);
        On(
            view.OnClickBtn(CharaDetailButtonType.Change).WithoutDoubles(),
            () => view.UpdateChara(model.Unit, !view.Transformed),
            Se.Select
        );
        On(view.OnClickBtn(CharaDetailButtonType.UnitCard), ShowCard, Se.Decide);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override Task TurnTo(int id)
    {
        LeaveTab();
        root.SelectProfileUnitId = id;
        return ShowUnit();
    }

    protected override async Task BackbuttonAction()
    {
        LeaveTab();
        // If the player has opened the profile from a character's detail on one of these screens, return there.
        if (SceneController.GetLastHistory()?.Presenter is Presenter.Quest or Presenter.Team or Presenter.Chara)
            await GoBack();
        root.Type.Value = PictureBookRootSubPresenterType.Unit;
    }

    Task ShowUnit()
    {
        model.InjectUnit(camp.First(unit => unit.unit_id == ShownId));
        view.UpdateUnit(model.Unit);
        page.ResetScrollPos();
        ShowTab();
        return view.UpdateChara(model.Unit, transformed: true);
    }

    /// <summary>
    /// Shows the selected tab and reports it as seen. The report can't wait until the player leaves, because the footer changes the screen
    /// without calling this presenter.
    /// </summary>
    void ShowTab()
    {
        using TabModel tabs = model.Tabs();
        view.UpdateTabs(tabs);
        page.UpdateList(model);
        if (model.Notice is { } seen)
            NotifyServer(ApiName.PictureBookUnitNotice, seen).Forget();
    }

    void ChangeTab(int tab)
    {
        LeaveTab();
        model.SelectTab = (PictureBookProfileTab)tab;
        ShowTab();
    }

    void LeaveTab()
    {
        StopVoice();
        model.TakeNotice();
    }

    async Task PlayVoice(int index)
    {
        int turn = ++voiceTurn;
        model.PlayingVoice = index;
        page.UpdateList(model);
        await SoundManager.Instance.PlayVoiceAsync(ShownId, model.Entity.voice_list[index].voice_id, VoiceChannel, Gone);
        if (turn != voiceTurn)
            return;
        model.PlayingVoice = null;
        page.UpdateList(model);
    }

    void StopVoice()
    {
        voiceTurn++;
        model.PlayingVoice = null;
        SoundManager.Existing?.StopVoice(VoiceChannel);
    }

    Task ShowCard() => Ask<PopupPicturebookProfilePresenter>(new PopupPicturebookProfileModel(UnitProfileCardModel.Of(model.Entity)));
}
