namespace VEM.Home;

public enum PopupFavoriteButtons
{
    Close = 0,
    CloseBtn = 1,
    Center = 2,
    Left = 3,
    Right = 4,
}

/// <summary>The places of the home screen and who stands there.</summary>
public sealed class PopupFavoriteModel(PopupLayer layer, bool autoHide, FavoriteModel favoriteModel)
    : PopupModel(layer, [.. Enum.GetValues<PopupFavoriteButtons>().Select(id => new PopupButton((int)id))], autoHide)
{
    public FavoriteModel FavoriteModel => favoriteModel;
}
