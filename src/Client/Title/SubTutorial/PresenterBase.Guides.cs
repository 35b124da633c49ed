namespace VEM.SceneManagement;

// The help pages of a screen, and the recommended products that follow them.
public abstract partial class PresenterBase
{
    /// <summary>The help pages that the help button opens.</summary>
    protected SubTutorialSceneType subTutorialType;

    /// <summary>
    /// The length from which a list counts as long. Only then do the help pages about finding things in it open automatically.
    /// </summary>
    protected const int LongList = 20;

    /// <summary>
    /// Shows the screen's help pages if the player has never seen them, and then the recommended products, if there are any.
    /// </summary>
    /// <param name="type">
    /// The help pages. They are stored as the screen's <see cref="subTutorialType"/>; <see cref="SubTutorialSceneType.None"/> leaves that
    /// unchanged.
    /// </param>
    /// <param name="isDue">
    /// Whether the pages can be shown now. If not, they are shown when the player opens the screen another time.
    /// </param>
    /// <returns>Whether the pages were shown.</returns>
    protected async Task<bool> ShowSubTutorial(
        SubTutorialSceneType type = SubTutorialSceneType.None,
        bool isindexLast = false,
        bool isDue = true
    )
    {
        if (type != SubTutorialSceneType.None)
            subTutorialType = type;
        bool isNew = isDue && subTutorialType != SubTutorialSceneType.None && !GameManager.Instance.GetSubTutorialFlgs(subTutorialType);
        // Keep the current envelope, because it contains the recommended products, and the next call to the server replaces it.
        CommonRepository? envelope = RepositoryClient.Envelope;
        string[] pages = (isNew ? await FetchPages(subTutorialType) : null) ?? [];
        if (pages.Length > 0)
        {
            GameManager.Instance.SetSubTutorialFlgs(subTutorialType, true);
            await ShowPages(pages, isHelp: false, isindexLast);
        }
        await ShowRecommended(envelope);
        return pages.Length > 0;
    }

    Task ShowRecommended(CommonRepository? envelope) =>
        envelope is null ? Task.CompletedTask : ShowRecommendPopup(envelope.recommend_shop_product_list, envelope.cost_mtrl_list);

    async Task ShowHelp()
    {
        CommonRepository? envelope = RepositoryClient.Envelope;
        if ((subTutorialType == SubTutorialSceneType.None ? [] : await FetchPages(subTutorialType)) is not { } pages)
            return;
        await (pages.Length > 0 ? ShowPages(pages, isHelp: true) : TestMessage());
        await ShowRecommended(envelope);
    }
}
