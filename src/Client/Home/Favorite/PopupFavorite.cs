namespace VEM.Home;

public enum PopupFavoriteButtons
{
    Close = 0,
    CloseBtn = 1,
    Center = 2,
    Left = 3,
    Right = 4,
}

/// <summary>The model of the popup that shows who stands in the centre, on the left and on the right of the home screen.</summary>
public sealed class PopupFavoriteModel(PopupLayer layer, bool autoHide, FavoriteModel favoriteModel)
    : PopupModel(
        layer,
        [
            .. PopupButtons.CrossAndClose,
            new((int)PopupFavoriteButtons.Center, Se.Select),
            new((int)PopupFavoriteButtons.Left, Se.Select),
            new((int)PopupFavoriteButtons.Right, Se.Select),
        ],
        autoHide
    )
{
    public FavoriteModel FavoriteModel => favoriteModel;
}

[FromTemplate]
public sealed class PopupFavoriteView : PopupViewBase
{
    static readonly HomeFavoritePosition[] positions = [HomeFavoritePosition.Center, HomeFavoritePosition.Left, HomeFavoritePosition.Right];

    /// <summary>The cards for the centre, the left and the right.</summary>
    FavoriteChara[] favoriteCharas = null!;

    public Task UpdateFavoriteView(FavoriteModel model) =>
        Task.WhenAll(
            favoriteCharas.Zip(positions, (card, post) => card.UpdateView(model.GetSetUnitModel(post), model.GetSetUnitViewType(post)))
        );
}

/// <summary>
/// Shows the characters at the three positions of the home screen. A tap on one lets the player choose another for this position.
/// </summary>
public sealed class PopupFavoritePresenter()
    : PopupPresenterBase<PopupFavoriteModel, PopupFavoriteView>("Assets/Prefabs/Popup/Home/PopupFavorite.prefab")
{
    protected override async Task Setup(PopupFavoriteModel model, PopupFavoriteView places)
    {
        FavoriteModel favorites = model.FavoriteModel;
        await places.UpdateView(model);
        await places.UpdateFavoriteView(favorites);
        favorites.OnSetUnit.TakeUntil(places.Gone).Subscribe(_ => places.UpdateFavoriteView(favorites).Forget());
    }
}
