namespace VEM.SceneManagement;

// The help pages of screens and popups.
public abstract partial class ActionPresenter
{
    const string AdultPage = "034_03";

    /// <returns>Null when the server has refused. The player has been told why.</returns>
    private protected async Task<string[]?> FetchPages(SubTutorialSceneType type)
    {
        var request = new SubTutorialDataListRequest { sub_tutorial_id = (int)type };
        var answer = await TryFetch(ApiName.SubTutorialDataList, request);
        bool isGeneral = GameManager.Instance.GameRating == GameRatingType.general;
        return answer?.result.img_list.Select(page => page.sub_tutorial_img_id).Where(page => !isGeneral || page != AdultPage).ToArray();
    }

    /// <param name="isHelp">Whether the player has opened the pages with the help button. The popup can then be closed at any page.</param>
    private protected Task ShowPages(string[] pages, bool isHelp, bool isindexLast = false)
    {
        var guide = new PopupSubTutorialModel(PopupController.TopLayer, [new(DialogButton.Close, Se.Select)]);
        guide.SetImageNames(pages);
        guide.SetIsAllCheck(isHelp);
        if (isindexLast)
            guide.SetLastIndex();
        return Ask<PopupSubTutorialPresenter>(guide);
    }
}
