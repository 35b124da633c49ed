namespace VEM.Home;

/// <summary>Shows who stands at the three places of the home screen. Each is a button that leads to the choice for it.</summary>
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
