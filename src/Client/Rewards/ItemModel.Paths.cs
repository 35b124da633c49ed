namespace VEM.Rewards;

partial class ItemModel
{
    const string Sprites = "Assets/AssetBundles/Sprites/";

    /// <summary>Returns the path of an icon's picture, for things that have no model.</summary>
    /// <param name="type">An <see cref="ItemType"/>. Any other value is treated as a large item.</param>
    /// <param name="thumbSize">An <see cref="ItemThumbType"/>. Anything but S is large.</param>
    /// <param name="sufType">Which of a character's pictures: "1" or "2".</param>
    /// <param name="sufUniform">Which of a character's uniforms: "1" or "2".</param>
    public static string GetPath(string? illstId, int type, int thumbSize, string sufType = "1", string sufUniform = "1")
    {
        string prefix = GetPrefix(type, thumbSize);
        return (ItemType)type switch
        {
            ItemType.Chara => $"{prefix}chara_{illstId}_{sufUniform}_{sufType}.png",
            ItemType.Sister => $"{prefix}sd_{illstId}_2_{sufType}.png",
            _ => $"{prefix}{illstId}.png",
        };
    }

    /// <summary>Returns the folder that contains the icons of a type.</summary>
    public static string GetPrefix(int type, int thumbSize)
    {
        string size = thumbSize == (int)ItemThumbType.S ? "S" : "L";
        return (ItemType)type switch
        {
            ItemType.Item => $"{Sprites}Item/{size}/",
            ItemType.Chara or ItemType.Sister => $"{Sprites}Chara/Thumb_005/{size}/",
            ItemType.Equip => $"{Sprites}Equip/{size}/",
            _ => $"{Sprites}Item/L/",
        };
    }

    public string GetPath() => GetPath(path.Value, type.Value, ThumbType, "1", transformed ? "2" : "1");

    public string GetRewardPath() => GetPath();

    /// <summary>Returns the path of an enemy's portrait, which is the same for all uniforms; null if the model isn't a character.</summary>
    public string? GetEnemyPath() => type.Value == (int)ItemType.Chara ? $"{GetPrefix(type.Value, ThumbType)}{path.Value}.png" : null;
}
