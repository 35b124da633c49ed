using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Title;

/// <summary>
/// The screen between the title and the game. It runs the steps of the tutorial, one after the other. Players who have finished the
/// tutorial are led into the game.
/// </summary>
public sealed partial class TutorialCheckPresenter(ITutorialCheckModel model, TutorialCheckView view)
    : RootPresenterBase<ITutorialCheckModel, TutorialCheckView>(model, view)
{
    const string fileName = "MainScenario/MainScenario0000";
    const string fileNameHScene = "ImportChara/1011001";

    static TutorialManager Tutorial => GameManager.Instance.TutorialManager;

    protected override bool HasShell => false;

    /// <summary>Ends by switching to another screen, so this one never opens.</summary>
    protected override async Task Setup()
    {
        await Task.WhenAll(FooterController.Hide(), HeaderController.Hide());
        await CheckTutorial();
    }

    Task CheckTutorial() =>
        (Progress)Tutorial.GetCurrentProgress() switch
        {
            Progress.None => PlayADV(fileName, "Main00001", 10, Advance),
            Progress.Prologue_1 => StartBattle(0, waveCount: 1, boost: 0),
            Progress.DemoBattle => PlayADV(fileName, "Main00005", 20, Advance),
            Progress.Prologue_2 => OpeningMoive(),
            Progress.OpeningMoive => PlayADV(fileName, "Main00006", 30, Advance),
            Progress.Prologue_3 => StartBattle(1, waveCount: 0, boost: 1),
            Progress.Battle_1 => PlayADV(fileName, "Main00002", 40, () => PrepareBattle(2)),
            Progress.Battle_2 => PlayADV(fileName, "Main00003", 50, () => PrepareBattle(3)),
            Progress.Battle_3 => PlayADV(fileName, "Main00004", 60, () => AdvanceTo(Presenter.Home)),
            Progress.Prologue_4 => ChangeScene(Presenter.Home),
            Progress.Mypage => Gacha(),
            Progress.Gacha => CheckDownload(),
            _ => ChangeScene(Presenter.LoginBonus),
        };

    /// <summary>Completes the step that has just ended, and starts the next one.</summary>
    async Task Advance()
    {
        await CompleteStep();
        await CheckTutorial();
    }

    async Task AdvanceTo(Presenter screen)
    {
        await CompleteStep();
        await ChangeScene(screen);
    }

    static async Task CompleteStep()
    {
        if (!await Tutorial.UpdateProgress())
            Abandon();
    }

    Task ChangeScene(Presenter screen, IPresenterElementsModel? elements = null) =>
        LeaveFor(screen, elements, comesBack: false, isSimple: LoadingController.GetLoadingType() == LoadingType.Simple);

    /// <summary>Leads into the game if everything is downloaded. Otherwise it returns to the title, which downloads the rest.</summary>
    Task CheckDownload()
    {
        SaveManager store = GameManager.Instance.SaveManager;
        bool isLoaded = store.GetValue(SaveManager.Key.Is_PreLoad) == 1;
        if (isLoaded)
        {
            store.SetValue(SaveManager.Key.IsPreTutorialDownload, 1);
            store.Save();
        }
        if (isLoaded && GameManager.Instance.GameRating == GameRatingType.adult)
            return PlayADV(fileNameHScene, "Ch10110018", 101100105, () => AdvanceTo(Presenter.LoginBonus));
        var elements = new TitlePresenterElementModel(Presenter.TutorialCheck, IsAgree: true, IsDirectlyLoadPopup: true);
        return ChangeScene(isLoaded ? Presenter.LoginBonus : Presenter.Title, elements);
    }
}
