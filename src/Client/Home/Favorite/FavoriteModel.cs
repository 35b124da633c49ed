namespace VEM.Home;

/// <summary>
/// The characters on the home screen, and those to choose from. The popup for the positions and the popup for the characters share one
/// instance.
/// </summary>
public sealed class FavoriteModel
{
    readonly Subject<Unit> onSetUnit = new();

    /// <summary>The positions with their characters, in no particular order.</summary>
    public FavoriteSetUnitModel[] SetUnitList { get; private set; } = [];

    /// <summary>The characters to choose from. The first entry lets the game choose.</summary>
    public ListModel UnitList { get; } = new(CustomeEventType.Click);

    /// <summary>Raised when the characters at the positions have been set.</summary>
    public Observable<Unit> OnSetUnit => onSetUnit;

    IEnumerable<FavoritUnitModel> Units => UnitList.ListItems.Cast<FavoritUnitModel>();

    public void InjectData(HomeUnitListResultEntity answer)
    {
        IEnumerable<FavoritUnit> units = answer.unit_list.Prepend(new FavoritUnit());
        UnitList.SetListItems([.. units.OrderBy(unit => unit.character_name).Select(unit => new FavoritUnitModel(unit))]);
        SetViewType(CharaViewType.Unitform);
        InjectData(answer.set_unit_list);
    }

    public void InjectData(SetFavoritUnit[] places)
    {
        SetUnitList = [.. places.Select(place => new FavoriteSetUnitModel(place))];
        foreach (FavoritUnitModel unit in Units)
            unit.Post = SetUnitList.LastOrDefault(place => place.UnitId == unit.UnitId)?.PostType ?? HomeFavoritePosition.None;
        onSetUnit.OnNext(Unit.Default);
    }

    /// <summary>Sets the clothing in which the list shows the characters.</summary>
    public void SetViewType(CharaViewType viewType)
    {
        foreach (FavoritUnitModel unit in Units)
            unit.ViewType = viewType;
    }

    /// <returns>Null if the server has sent no character for the position, or one who isn't in the list.</returns>
    public FavoritUnitModel? GetSetUnitModel(HomeFavoritePosition post) =>
        Find(post) is { } place ? Units.FirstOrDefault(unit => unit.UnitId == place.UnitId) : null;

    public CharaViewType GetSetUnitViewType(HomeFavoritePosition post) => Find(post)?.ViewType ?? CharaViewType.None;

    FavoriteSetUnitModel? Find(HomeFavoritePosition post) => Array.Find(SetUnitList, place => place.PostType == post);
}
