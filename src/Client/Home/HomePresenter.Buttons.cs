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

    /// <summary>Shows a value of the model now and whenever it changes.</summary>
    void Bind<T>(Observable<T> value, Action<T> show) => value.TakeUntil(view.Gone).Subscribe(show).AddTo(disposerRP);

    void SubscribeOnClickHomeBtn()
    {
        view.OnClickBtn.Subscribe(button => OnClickHomeBtn(button).Forget()).AddTo(disposer);
        view.OnClickQuestBtn.Subscribe(_ => GotoQuest().Forget()).AddTo(disposer);
    }

    Task OnClickHomeBtn(HomeBtnType button)
    {
        PlaySe("SE_2002");
        disposer.Clear();
        return button switch
        {
            HomeBtnType.Information => OpenInfomation(),
            HomeBtnType.Mission => GotoMission(),
            HomeBtnType.Present => OpenPresentBoxPopup(0, false),
            HomeBtnType.Menu => OpenHomeMenuPopup(false),
            HomeBtnType.SpecialMission => GotoSpecialMission(SpecialMissionType.Default),
            HomeBtnType.ComeBackMission => GotoSpecialMission(SpecialMissionType.ComeBack),
            _ => TestMessage(view),
        };
    }

    Task GotoQuest()
    {
        PlaySe("SE_2001");
        disposer.Clear();
        return Leave(new PresenterModel(Presenter.Quest, null), null);
    }

    Task GotoMission() => Leave(new PresenterModel(Presenter.Mission, null), null);

    Task GotoSpecialMission(SpecialMissionType type)
    {
        int group = type switch
        {
            SpecialMissionType.Beginner => model.BeginnerMissionModel.MissionGroupId,
            SpecialMissionType.ComeBack => model.ComeBackMissionId,
            _ => model.SpecialMissionGroupId,
        };
        return Leave(new PresenterModel(Presenter.SpecialMission, new SpecialMissionPresenterElementModel(0, type, group)), null);
    }

    /// <summary>Leaves for another screen; where it isn't there yet, the player reads so and stays.</summary>
    /// <param name="history">The way back, if there is to be one.</param>
    async Task Leave(PresenterModel next, IHistoryModel? history)
    {
        bool isFull =
            next.Presenter
            is Presenter.Home
                or Presenter.Gacha
                or Presenter.Mission
                or Presenter.SpecialMission
                or Presenter.SeasonPass
                or Presenter.Popuplarity;
        if (SceneController.CanOpen(next.Presenter))
            await FooterController.Hide();
        await ChangeScene(view, next, history, isSimple: !isFull);
    }
}
