namespace VEM.Home;

/// <summary>Someone who can stand on the home screen. The one with the id 0 leaves the choice to the game.</summary>
public sealed class FavoritUnitModel(FavoritUnit unit) : PlainListItemModel(unit.unit_id)
{
    public int UnitId => unit.unit_id;
    public int UnitIllustId => unit.unit_illust_id;
    public int Rarity => unit.rarity;
    public string CharacterName => unit.character_name;

    /// <summary>What the character is called in this form.</summary>
    public string UnitName => unit.unit_name;

    /// <summary>Where the character stands already.</summary>
    public HomeFavoritePosition Post { get; set; }

    /// <summary>The clothing that the list shows.</summary>
    public CharaViewType ViewType { get; set; }

    public string GetIllustPath() => $"Assets/AssetBundles/Sprites/Chara/Thumb_005/L/chara_{UnitIllustId}_{(int)ViewType}_1.png";

    public string GetTallPath(CharaViewType viewType) =>
        $"Assets/AssetBundles/Sprites/Chara/Thumb_004/b/chara_{UnitIllustId}_{(int)viewType}_1.png";
}
