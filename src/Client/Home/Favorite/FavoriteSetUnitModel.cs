namespace VEM.Home;

/// <summary>The character at one position of the home screen.</summary>
/// <param name="UnitId">The character's id; 0 if the game chooses.</param>
public sealed record FavoriteSetUnitModel(HomeFavoritePosition PostType, int UnitId, CharaViewType ViewType)
{
    public FavoriteSetUnitModel(SetFavoritUnit place)
        : this((HomeFavoritePosition)place.post_type, place.unit_id, (CharaViewType)place.unit_view_type) { }
}
