namespace VEM.Assets;

/// <summary>Hands out the few pictures and figures of units that travel with the program.</summary>
public sealed class ResourceManager : Component
{
    const string Folder = "Units";

    /// <summary>The unit's built-in figure, or none.</summary>
    public SkeletonData? GetSkeletonDataAsset(int unitId) => Resources.Load<SkeletonData>($"{Folder}/Skeleton/{unitId}");

    public SkeletonData? GetWeaponSkeletonDataAsset(int unitId) => Resources.Load<SkeletonData>($"{Folder}/Weapon/{unitId}");

    public Sprite? GetBattleUnitIcon(int unitId) => Pictures.Get($"{Folder}/Icon/{unitId}");

    public Sprite? GetBattleUnitSelectIcon(int unitId) => Pictures.Get($"{Folder}/SelectIcon/{unitId}");

    public Sprite? GetBattleFaceUnitIcon(int unitId) => Pictures.Get($"{Folder}/FaceIcon/{unitId}");

    public Sprite? GetAttributreIcon(int attribute) => Pictures.Get($"Attribute/attribute_{attribute:00}");

    /// <summary>The attribute's card; attribute 0 has a blank one.</summary>
    public Sprite? GetAttributreCard(int attribute) =>
        Pictures.Get(attribute == 0 ? "Attribute/attribute_card_blank" : $"Attribute/attribute_card_{attribute:00}");
}
