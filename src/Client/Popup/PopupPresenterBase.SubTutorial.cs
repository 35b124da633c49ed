namespace VEM.Popup;

// Guides that a popup opens over itself.
public abstract partial class PopupPresenterBase
{
    const string AdultPage = "034_03";
    static readonly string[] defaultPages = ["036_01", "036_02"];

    /// <summary>Shows a guide's pages; the popup does not wait for the player to close them.</summary>
    /// <returns>Whether they are showing.</returns>
    protected static async Task<bool> ShowSubTutorial(SubTutorialSceneType type, PopupViewBase view)
    {
        var request = new SubTutorialDataListRequest { sub_tutorial_id = (int)type };
        var answer = await RepositoryClient.Get<SubTutorialDataListRequest, SubTutorialDataListRepository>(
            ApiName.SubTutorialDataList,
            request
        );
        if (answer is null || view.IsDestroyed)
            return false;
        var guide = new PopupSubTutorialModel(PopupLayer.First, [0], ["SE_2003"]);
        guide.SetIsAllCheck(true);
        guide.SetImageNames(PagesOf(answer.result));
        await PopupController.Show<PopupSubTutorialPresenter>(guide);
        return true;
    }

    static string[] PagesOf(SubTutorialDataListEntity guide)
    {
        if (guide.img_list is not { Length: > 0 } pages)
            return defaultPages;
        bool isGeneral = GameManager.Instance.GameRating == GameRatingType.general;
        return [.. pages.Select(page => page.sub_tutorial_img_id).Where(page => !isGeneral || page != AdultPage)];
    }
}
