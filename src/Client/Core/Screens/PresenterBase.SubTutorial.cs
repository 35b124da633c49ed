namespace VEM.SceneManagement;

// The help pages of a screen, and the recommended products that follow them.
public abstract partial class PresenterBase
{
    /// <summary>The help pages that the help button opens.</summary>
    protected SubTutorialSceneType subTutorialType;

    /// <summary>
    /// Shows the screen's help pages if the player has never seen them, and then the recommended products, if there are any.
    /// </summary>
    /// <param name="type">
    /// The help pages. They are stored as the screen's <see cref="subTutorialType"/>; <see cref="SubTutorialSceneType.None"/> leaves that
    /// unchanged.
    /// </param>
    /// <returns>Whether the pages were shown.</returns>
    protected async Task<bool> ShowSubTutorial(SubTutorialSceneType type = SubTutorialSceneType.None, bool isindexLast = false)
    {
        if (type != SubTutorialSceneType.None)
            subTutorialType = type;
        bool isNew = subTutorialType != SubTutorialSceneType.None && !GameManager.Instance.GetSubTutorialFlgs(subTutorialType);
        // Keep the current envelope, because it contains the recommended products, and the next call to the server replaces it.
        CommonRepository? envelope = RepositoryClient.Envelope;
        string[] pages = (isNew ? await new HelpPages(this).Fetch(subTutorialType) : null) ?? [];
        if (pages.Length > 0)
        {
            GameManager.Instance.SetSubTutorialFlgs(subTutorialType, true);
            await new HelpPages(this).Show(pages, isHelp: false, isindexLast);
        }
        await ShowRecommended(envelope);
        return pages.Length > 0;
    }

    Task ShowRecommended(CommonRepository? envelope) =>
        envelope is null ? Task.CompletedTask : ShowRecommendPopup(envelope.recommend_shop_product_list, envelope.cost_mtrl_list);

    async Task ShowHelp()
    {
        CommonRepository? envelope = RepositoryClient.Envelope;
        if ((subTutorialType == SubTutorialSceneType.None ? [] : await new HelpPages(this).Fetch(subTutorialType)) is not { } pages)
            return;
        await (pages.Length > 0 ? new HelpPages(this).Show(pages, isHelp: true) : TestMessage());
        await ShowRecommended(envelope);
    }
}
