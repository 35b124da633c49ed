namespace VEM.Popup;

// The help pages that a popup can open.
public abstract partial class PopupPresenterBase
{
    /// <summary>The pages that are shown if the server has none.</summary>
    static readonly string[] defaultPages = ["036_01", "036_02"];

    /// <summary>Lets the view's help button open help pages.</summary>
    protected void SetHelp(SubTutorialSceneType type) => view.SetOnClickHelp(() => Trigger(() => ShowSubTutorial(type), sound: null));

    /// <summary>Shows help pages until the player closes them.</summary>
    protected async Task ShowSubTutorial(SubTutorialSceneType type)
    {
        var help = new HelpPages(this);
        if (await help.Fetch(type) is { } pages)
            await help.Show(pages.Length > 0 ? pages : defaultPages, isHelp: true);
    }
}
