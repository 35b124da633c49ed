namespace VEM.Quest;

/// <summary>The paths of a tower's pictures.</summary>
/// <param name="Name">The name of the extra tower's folder; "" for the other towers.</param>
public sealed record TowerLook(eFinisGateType Tower, string Name)
{
    const string Skies = "Assets/AssetBundles/Quest/FinisBg/";

    public enum Storey
    {
        Chosen = 1,
        Open = 2,
        Locked = 3,
    }

    bool IsExtra => Tower == eFinisGateType.Extra;
    string Folder => Name.Length > 0 ? $"{Skies}{Name}/" : "Assets/AssetBundles/Sprites/UI/Quest/";

    public string Ground => $"{Folder}tower_ground_{(int)Tower}.png";
    public string Roof => $"{Folder}tower_roof_{(int)Tower}.png";

    /// <summary>The pictures of the sky, from the ground up.</summary>
    public string[] Pages =>
        [
            .. Enumerable
                .Range(1, IsExtra ? 3 : 5)
                .Select(page => IsExtra ? $"{Folder}finis_bg_60{page}.png" : $"{Skies}finis_bg_0{page}.png"),
        ];

    public string PictureOf(Storey storey) => $"{Folder}tower_floor_{(int)Tower}{(int)storey}.png";
}
