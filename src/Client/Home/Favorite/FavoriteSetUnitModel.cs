namespace VEM.Home;

/// <summary>Who stands at one place of the home screen.</summary>
/// <param name="UnitId">0 leaves the choice to the game.</param>
public sealed record FavoriteSetUnitModel(HomeFavoritePosition PostType, int UnitId, CharaViewType ViewType)
{
    public FavoriteSetUnitModel(SetFavoritUnit place)
        : this((HomeFavoritePosition)place.post_type, place.unit_id, (CharaViewType)place.unit_view_type) { }
}
