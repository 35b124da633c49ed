namespace VEM.Development;

/// <summary>A character that testers can choose for their next draw from the gacha.</summary>
public sealed record DebugCharaIdData(int UnitId, string IllustId, string UnitName)
{
    public static DebugCharaIdData None { get; } = new(0, "", "未選択");

    // The name includes the id, so that characters with the same name can be told apart.
    public DebugCharaIdData(GachaDebugUnitEntity unit)
        : this(unit.unit_id, unit.illust_id, $"{unit.unit_name} : {unit.unit_id}") { }

    public string Picture => IllustId.Length > 0 ? $"Assets/AssetBundles/Sprites/Chara/Thumb_005/L/chara_{IllustId}_1_1.png" : "";
}
