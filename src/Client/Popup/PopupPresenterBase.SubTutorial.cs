namespace VEM.Popup;

// Guides that a popup opens over itself.
public abstract partial class PopupPresenterBase
{
    /// <summary>Shown where the server has no pages.</summary>
    static readonly string[] defaultPages = ["036_01", "036_02"];

    /// <summary>Lets the view's help button open a guide.</summary>
    protected static void SetHelp(PopupViewBase view, SubTutorialSceneType type) => view.SetOnClickHelp(() => Help(view, type).Forget());

    static async Task Help(PopupViewBase view, SubTutorialSceneType type)
    {
        await ShowLoading(true);
        await ShowSubTutorial(type, view);
        await HideLoading();
    }

    /// <summary>Shows a guide's pages; the popup does not wait for the player to close them.</summary>
    /// <returns>Whether they are showing.</returns>
    protected static async Task<bool> ShowSubTutorial(SubTutorialSceneType type, PopupViewBase view)
    {
        string[]? pages = await SubTutorialPages.Fetch(type);
        if (pages is null || view.IsDestroyed)
            return false;
        var guide = new PopupSubTutorialModel(PopupLayer.First, [0], ["SE_2003"]);
        guide.SetIsAllCheck(true);
        guide.SetImageNames(pages.Length > 0 ? pages : defaultPages);
        await PopupController.Show<PopupSubTutorialPresenter>(guide);
        return true;
    }
}
