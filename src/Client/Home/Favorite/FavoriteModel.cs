namespace VEM.Home;

/// <summary>Who stands on the home screen, and who could. Both popups work on the same one.</summary>
public sealed class FavoriteModel
{
    readonly Subject<Unit> onSetUnit = new();

    /// <summary>The places, in no particular order.</summary>
    public FavoriteSetUnitModel[] SetUnitList { get; private set; } = [];

    /// <summary>The characters to choose from, after the entry that leaves the choice to the game.</summary>
    public ListModel UnitList { get; } = new(CustomeEventType.Click);

    /// <summary>Somebody stands elsewhere than before.</summary>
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

    /// <summary>Shows the characters in other clothing.</summary>
    public void SetViewType(CharaViewType viewType)
    {
        foreach (FavoritUnitModel unit in Units)
            unit.ViewType = viewType;
    }

    /// <returns>Null when the server has named nobody for the place, or somebody who can't be chosen.</returns>
    public FavoritUnitModel? GetSetUnitModel(HomeFavoritePosition post) =>
        Find(post) is { } place ? Units.FirstOrDefault(unit => unit.UnitId == place.UnitId) : null;

    public CharaViewType GetSetUnitViewType(HomeFavoritePosition post) => Find(post)?.ViewType ?? CharaViewType.None;

    FavoriteSetUnitModel? Find(HomeFavoritePosition post) => Array.Find(SetUnitList, place => place.PostType == post);
}
