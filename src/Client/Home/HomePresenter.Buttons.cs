namespace VEM.Home;

// The screen's own buttons, and the ways out of it.
public sealed partial class HomePresenter
{
    void SubscribeBtnRP()
    {
        for (int i = 0; i < model.Buttons.Count; i++)
        {
            int index = i;
            ButtonModel button = model.Buttons[i];
            Bind(button.Interactable, value => view.UpdateBtnInteracatbale(index, value));
            Bind(button.Active, value => view.UpdateBtnActive(index, value));
            // News have a mark without a number.
            if (index == (int)HomeBtnType.Information)
                Bind(button.Badged, value => view.UpdateBtnBadged(index, value));
            else
                Bind(button.BadgeCount, count => view.UpdateBtnBadgedText(index, count));
        }
    }

    Task OnClickHomeBtn(HomeBtnType button) =>
        button switch
        {
            HomeBtnType.Information => OpenInfomation(),
            HomeBtnType.Mission => GoTo(new PresenterModel(Presenter.Mission, null)),
            HomeBtnType.Present => OpenPresentBoxPopup(PresentBoxListType.Recive, immediately: false),
            HomeBtnType.Menu => OpenHomeMenuPopup(immediately: false),
            HomeBtnType.SpecialMission => GotoSpecialMission(SpecialMissionType.Default),
            HomeBtnType.ComeBackMission => GotoSpecialMission(SpecialMissionType.ComeBack),
            _ => TestMessage(),
        };

    /// <summary>Shows the news. Afterwards their button tells whether some are still unread.</summary>
    async Task OpenInfomation()
    {
        await Ask<PopupInformationPresenter>(
            new PopupInformationModel(PopupLayer.First, [0], [Se.Cancel], autoHide: true),
            immediately: true
        );
        if (await TryFetch<InfoNewCheckRepository>(ApiName.InfoNewCheck) is { result: var unread })
            model.Buttons[(int)HomeBtnType.Information].SetBadged(unread.is_batch > 0);
    }

    Task GotoSpecialMission(SpecialMissionType type)
    {
        int group = type switch
        {
            SpecialMissionType.Beginner => model.BeginnerMissionModel.MissionGroupId,
            SpecialMissionType.ComeBack => model.ComeBackMissionId,
            _ => model.SpecialMissionGroupId,
        };
        return GoTo(new PresenterModel(Presenter.SpecialMission, new SpecialMissionPresenterElementModel(0, type, group)));
    }

    /// <summary>Leaves for another screen.</summary>
    /// <param name="history">The way back, if there is to be one.</param>
    Task GoTo(PresenterModel next, IHistoryModel? history = null)
    {
        bool isFull =
            next.Presenter
            is Presenter.Home
                or Presenter.Gacha
                or Presenter.Mission
                or Presenter.SpecialMission
                or Presenter.SeasonPass
                or Presenter.Popuplarity;
        return ChangeScene(next, history, isSimple: !isFull);
    }
}
