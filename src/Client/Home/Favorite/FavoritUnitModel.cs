namespace VEM.Home;

/// <summary>A character who can be shown on the home screen. The entry with the id 0 lets the game choose one.</summary>
public sealed class FavoritUnitModel(FavoritUnit unit) : PlainListItemModel(unit.unit_id)
{
    public int UnitId => unit.unit_id;
    public int UnitIllustId => unit.unit_illust_id;
    public int Rarity => unit.rarity;
    public string CharacterName => unit.character_name;

    /// <summary>The nickname that belongs to this version of the character.</summary>
    public string UnitName => unit.unit_name;

    /// <summary>The position at which the home screen already shows the character; None if it doesn't.</summary>
    public HomeFavoritePosition Post { get; set; }

    /// <summary>The clothing in which the list shows the character.</summary>
    public CharaViewType ViewType { get; set; }

    public string GetIllustPath() => $"Assets/AssetBundles/Sprites/Chara/Thumb_005/L/chara_{UnitIllustId}_{(int)ViewType}_1.png";

    public string GetTallPath(CharaViewType viewType) =>
        $"Assets/AssetBundles/Sprites/Chara/Thumb_004/b/chara_{UnitIllustId}_{(int)viewType}_1.png";
}
