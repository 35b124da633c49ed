namespace VEM.Home;

/// <summary>Shows who stands at the three places of the home screen. Each is a button that leads to the choice for it.</summary>
public sealed class PopupFavoritePresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Home/PopupFavorite.prefab";
        if (await CreateView<PopupFavoriteView>(Path, parent) is not { } places)
            return null;
        FavoriteModel favorites = ((PopupFavoriteModel)model).FavoriteModel;
        places.Initialize(new PopupData(idx, 0), model.ButtonIds);
        await places.UpdateView(model);
        await places.UpdateFavoriteView(favorites);
        favorites.OnSetUnit.TakeUntil(places.Gone).Subscribe(_ => places.UpdateFavoriteView(favorites).Forget());
        return await base.Show(idx, parent, immediately);
    }
}
