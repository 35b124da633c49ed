namespace VEM.Assets;

/// <summary>Where the parts of a character's animated portrait are.</summary>
public static class LoadCharacterSkeleton
{
    const string SdDataPath = "Assets/AssetBundles/CharactersSD/";

    /// <summary>First form, transformed form, front effect, back effect, card, second back effect.</summary>
    public static readonly string[] LoadDataList = ["_m0", "_m1", "_f", "_b", "_c", "_b2"];

    /// <summary>The folder of the portraits of the present quality.</summary>
    public static string DataPath => $"Assets/AssetBundles/Characters{Quality}/general/";

    /// <summary>The folder of the present quality, which may change while the game runs.</summary>
    internal static string Quality => GameManager.Existing?.QualityFolderName ?? "/HighQuality";

    public static string GetCharacterSkeletonPath(int id, string suffix) => GetCharacterSkeletonPath($"{id}", suffix);

    public static string GetCharacterSkeletonPath(string id, string suffix) => $"{DataPath}ch_{id}/ch_{id}{suffix}_SkeletonData.asset";

    /// <summary>A portrait of the low quality, whatever the setting: for one that is shown at two thirds of its size or less.</summary>
    public static string Small(string path) => path.Replace("/HighQuality/", "/LowQuality/");

    public static string GetCharacterSkeletonMaterialPath(int id, string suffix) => GetCharacterSkeletonMaterialPath($"{id}", suffix);

    public static string GetCharacterSkeletonMaterialPath(string id, string suffix) => $"{DataPath}ch_{id}/ch_{id}{suffix}_Material.mat";

    /// <summary>The small figure of a character or sister.</summary>
    public static string GetSDCharacterSkeletonPath(int id) => GetSDCharacterSkeletonPath($"{id}");

    public static string GetSDCharacterSkeletonPath(string id) => $"{SdDataPath}sd_{id}/sd_{id}_SkeletonData.asset";

    /// <summary>Loads all parts of a character's portrait that there are.</summary>
    /// <param name="handler">Gets the parts in the order of <see cref="LoadDataList"/>, with null for a missing one.</param>
    public static async Task LoadSkeletonData(string id, Action<List<SkeletonData?>> handler)
    {
        var parts = new SkeletonData?[LoadDataList.Length];
        await Task.WhenAll(LoadDataList.Select(Load));
        handler([.. parts]);

        Task Load(string suffix, int index)
        {
            string path = GetCharacterSkeletonPath(id, suffix);
            return AssetManager.AssetExists(path)
                ? AssetManager.Instance.LoadDataAsset(path, part => parts[index] = part as SkeletonData)
                : Task.CompletedTask;
        }
    }
}
