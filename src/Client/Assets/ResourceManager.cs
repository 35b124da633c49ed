namespace VEM.Assets;

/// <summary>The few pictures and figures of units that are built into the program. The methods return null for all others.</summary>
public sealed class ResourceManager : Component
{
    public SkeletonData? GetSkeletonDataAsset(int unitId) => Resources.Load<SkeletonData>($"Figure/sd_{unitId}/sd_{unitId}_SkeletonData");

    public SkeletonData? GetWeaponSkeletonDataAsset(int unitId) =>
        Resources.Load<SkeletonData>($"Figure/weapon_{unitId}/weapon_{unitId}_SkeletonData");

    public Sprite? GetBattleUnitIcon(int unitId) => Pictures.Get($"Unit/{unitId}");

    public Sprite? GetBattleUnitSelectIcon(int unitId) => Pictures.Get($"Unit/{unitId}_chosen");

    public Sprite? GetBattleFaceUnitIcon(int unitId) => Pictures.Get($"Unit/{unitId}");

    public Sprite? GetAttributreIcon(int attribute) => Pictures.Get($"Kit/Attribute{attribute}");

    /// <summary>Returns the card of an attribute; a blank one for attribute 0.</summary>
    public Sprite? GetAttributreCard(int attribute) => Pictures.Get($"Kit/AttributeCard{attribute}");
}
