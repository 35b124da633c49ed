namespace VEM.Popup;

/// <summary>The help pages of screens and popups.</summary>
public sealed class HelpPages(ActionPresenter owner) : ActionPart(owner)
{
    const string AdultPage = "034_03";

    /// <summary>Fetches the names of the pages.</summary>
    /// <returns>Null when the server has refused. The player has been told why.</returns>
    public async Task<string[]?> Fetch(SubTutorialSceneType type)
    {
        var request = new SubTutorialDataListRequest { sub_tutorial_id = (int)type };
        var answer = await TryFetch(ApiName.SubTutorialDataList, request);
        bool isGeneral = GameManager.Instance.GameRating == GameRatingType.general;
        return answer?.result.img_list.Select(page => page.sub_tutorial_img_id).Where(page => !isGeneral || page != AdultPage).ToArray();
    }

    /// <summary>Shows the pages until the player closes them.</summary>
    /// <param name="isHelp">Whether the player has opened the pages with the help button. The popup can then be closed at any page.</param>
    public Task Show(string[] pages, bool isHelp, bool isindexLast = false)
    {
        var guide = new PopupSubTutorialModel(PopupController.TopLayer, [new(DialogButton.Close, Se.Select)]) { IsAskedFor = isHelp };
        guide.SetImageNames(pages);
        guide.SetIsAllCheck(isHelp);
        if (isindexLast)
            guide.SetLastIndex();
        return Ask<PopupSubTutorialPresenter>(guide);
    }
}
