namespace VEM.Assets;

public static class TeamSisterUtility
{
    /// <summary>Returns the path of a sister's small picture.</summary>
    public static string GetPath(int id, CharaThumbType size, CharaViewType style, CharaThumbPattern pattern) =>
        GetPath($"{id}", size, style, pattern);

    public static string GetPath(string id, CharaThumbType size, CharaViewType style, CharaThumbPattern pattern)
    {
        string folder = size == CharaThumbType.ICON_S ? "S" : "L";
        int form = style == CharaViewType.Unitform ? 1 : 2;
        return $"Assets/AssetBundles/Sprites/Chara/Thumb_005/{folder}/sd_{id}_{form}_{(int)pattern}.png";
    }
}
