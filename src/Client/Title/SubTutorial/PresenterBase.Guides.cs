namespace VEM.SceneManagement;

// The help pages of a screen, and the recommended products that follow them.
public abstract partial class PresenterBase
{
    /// <summary>The screen's help pages, which the help button opens.</summary>
    protected SubTutorialSceneType subTutorialType;

    /// <summary>From this number of entries on, the help pages for finding things in a list open by themselves.</summary>
    protected const int LongList = 20;

    /// <summary>Shows the screen's pages if the player has never seen them; then the recommended products, if there are any.</summary>
    /// <param name="type">Becomes the screen's <see cref="subTutorialType"/>; <see cref="SubTutorialSceneType.None"/> leaves that
    /// unchanged.</param>
    /// <param name="isDue">False keeps the pages for a later visit.</param>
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
        // Fetching the pages replaces this envelope.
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
