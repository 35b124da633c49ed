namespace VEM.Gacha;

/// <summary>Handles the gacha draw of the tutorial, which the player can repeat until they accept the result.</summary>
public sealed partial class GachaExecutionPresenter
{
    const int ResultMessage = 8;
    const int FirstTeam = 1;

    /// <summary>
    /// Whether the tutorial's result was already shown since the scene was opened: either with its explanation, or as the result of an
    /// earlier draw.
    /// </summary>
    bool isShowTutorialGachaResult;

    static TutorialManager Tutorial => TutorialManager.Instance;
    static bool HasTutorialButtons => Tutorial.GetCurrentProgress() <= (int)ITutorialManageModel.Progress.Gacha;

    /// <returns>Whether the scene was opened only to show the result of an earlier draw again.</returns>
    bool TakeTutorialHandOver()
    {
        if (isShowTutorialGachaResult || SceneController.CurrentPresenter?.PresenterElementsModel is not TutorialGachaResultElementsModel)
            return false;
        isShowTutorialGachaResult = true;
        return true;
    }

    /// <param name="dealt">
    /// A task that ends when all cards are revealed. The explanation waits for it, because its window would hide some of the cards.
    /// </param>
    /// <returns>Whether there was something to explain.</returns>
    async Task<bool> ExplainTutorialResult(Task dealt)
    {
        if (isShowTutorialGachaResult || !Tutorial.IsProgression())
            return false;
        isShowTutorialGachaResult = true;
        await dealt;
        await Tutorial.Tell([ResultMessage], Gone);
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
        await LeaveFor(Presenter.TutorialCheck, comesBack: false, isSimple: false);
    }
}
