/*
 * Shows the favorite character of each home position on its own card, with the unit and the view
 * type taken from the model, and disposes the cards together with the popup.
 */
namespace VEM.Home;

public sealed class PopupFavoriteView : PopupViewBase
{
    /// <summary>
    /// Zip pairs cards and positions by index, so this order must match that of favoriteCharas.
    /// </summary>
    static readonly HomeFavoritePosition[] positions =
    [
        HomeFavoritePosition.Center,
        HomeFavoritePosition.Left,
        HomeFavoritePosition.Right,
    ];

    /// <summary>The one in the middle, on the left and on the right.</summary>
    [FromTemplate]
    FavoriteChara[] favoriteCharas = null!;

    public void UpdateFavoriteView(FavoriteModel model)
    {
        foreach (var (card, position) in favoriteCharas.Zip(positions))
            card.UpdateView(model.GetSetUnitModel(position), model.GetSetUnitViewType(position));
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (FavoriteChara card in favoriteCharas)
            card.Dispose();
    }
}
