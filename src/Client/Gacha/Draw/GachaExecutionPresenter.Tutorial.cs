namespace VEM.Gacha;

/// <summary>The tutorial's draw, which is drawn anew until the player keeps it.</summary>
public sealed partial class GachaExecutionPresenter
{
    const int ResultMessage = 8;
    const int FirstTeam = 1;

    /// <summary>The tutorial's result has been met on this visit of the scene, with its message or by a hand-over.</summary>
    bool isShowTutorialGachaResult;

    static TutorialManager Tutorial => TutorialManager.Instance;
    static bool HasTutorialButtons => Tutorial.GetCurrentProgress() <= (int)ITutorialManageModel.Progress.Gacha;

    /// <returns>Whether the scene has opened with a draw from before, of which only the result is shown again.</returns>
    bool TakeTutorialHandOver()
    {
        if (isShowTutorialGachaResult || SceneController.CurrentPresenter?.PresenterElementsModel is not TutorialGachaResultElementsModel)
            return false;
        return isShowTutorialGachaResult = true;
    }

    /// <param name="dealt">Ends when all cards lie open: the guide's box would hide some of them.</param>
    /// <returns>Whether there was something to explain.</returns>
    async Task<bool> ExplainTutorialResult(Task dealt)
    {
        if (isShowTutorialGachaResult || !Tutorial.IsProgression())
            return false;
        isShowTutorialGachaResult = true;
        await dealt;
        await Tutorial.Tell([ResultMessage], Alive);
        return true;
    }

    async Task CheckTutorialGachaConfirmPopup()
    {
        SaveManager store = GameManager.Instance.SaveManager;
        store.SetValue(SaveManager.Key.Native_GachaResultReview, 1);
        if (!await CheckDialogPopup("確認", "チュートリアルガチャの内容を確定します\r\nよろしいですか？"))
            return;
        await Fetch<TutorialGachaFixRepository>(ApiName.TutorialGachaFix);
        if (!await Tutorial.UpdateProgress())
            return;
        await TryFetch(ApiName.TeamAuto, new TeamAutoRequestEntity { team_id = FirstTeam });
        store.SetValue(SaveManager.Key.SelectTeamId, FirstTeam);
        await ChangeScene(new PresenterModel(Presenter.TutorialCheck, null), history: null, isSimple: false);
    }
}
