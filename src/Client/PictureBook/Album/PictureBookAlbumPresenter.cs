namespace VEM.PictureBook;

/// <summary>The album of stills.</summary>
[SubScreen(PictureBookRootSubPresenterType.History, "Assets/Prefabs/View/PictureBook/PictureBookAlbumTopView.prefab")]
public sealed class PictureBookAlbumPresenter(PictureBookAlbumModel model, PictureBookAlbumView view, PictureBookRootModel root)
    : CollectionPresenter<PictureBookAlbumModel, PictureBookAlbumView>(model, view, root)
{
    protected override TextType Title => TextType.PICTUREBOOK_ALBUM;

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickList, OpenFullStill, Se.Select);
    }

    protected override Task OnTabShown()
    {
        if (model.TakeCheck() is { } check)
            NotifyServer(ApiName.PictureBookAlbumNotice, check).Forget();
        return Task.CompletedTask;
    }

    /// <summary>Shows a still on the whole screen. The player can switch to other stills, until the viewer is closed.</summary>
    async Task OpenFullStill(int id)
    {
        PictureBookStillViewer viewer = view.Viewer;
        var stills = model.Obtained;
        int shown = stills.Index().First(still => still.Item.GetIdValue() == id).Index;
        Task opening = viewer.ShowFullStill(stills[shown].StillData.StillPath, hasArrows: stills.Count > 1);
        await Task.WhenAll(opening, HeaderController.Hide(), FooterController.Hide());
        Observable<int> steps = viewer.OnClickStill.Merge(OnClickBackKey.Select(_ => PictureBookStillViewer.Close));
        while (await steps.FirstAsync(Gone) is var step and not PictureBookStillViewer.Close)
        {
            PlaySe(Se.Select);
            shown = (shown + step + stills.Count) % stills.Count;
            await viewer.SlideFullStill(stills[shown].StillData.StillPath, step);
        }
        PlaySe(Se.Cancel);
        await viewer.HideFullStill();
        await OpenScene(headerForce: true);
    }
}
