namespace VEM.Home;

public sealed class PopupFavoriteView : PopupViewBase
{
    static readonly HomeFavoritePosition[] positions = [HomeFavoritePosition.Center, HomeFavoritePosition.Left, HomeFavoritePosition.Right];

    /// <summary>The one in the middle, on the left and on the right.</summary>
    [FromTemplate]
    FavoriteChara[] favoriteCharas = null!;

    public Task UpdateFavoriteView(FavoriteModel model) =>
        Task.WhenAll(
            favoriteCharas.Zip(positions, (card, post) => card.UpdateView(model.GetSetUnitModel(post), model.GetSetUnitViewType(post)))
        );

    public override void Dispose()
    {
        base.Dispose();
        foreach (FavoriteChara card in favoriteCharas)
            card.Dispose();
    }
}
