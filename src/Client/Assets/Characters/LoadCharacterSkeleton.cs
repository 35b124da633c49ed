namespace VEM.Assets;

/// <summary>Finds and loads the parts of characters' animated portraits.</summary>
public static class LoadCharacterSkeleton
{
    const string SdDataPath = "Assets/AssetBundles/CharactersSD/";

    /// <summary>The suffixes of the parts: first form, transformed form, front effect, back effect, card, second back effect.</summary>
    public static readonly string[] LoadDataList = ["_m0", "_m1", "_f", "_b", "_c", "_b2"];

    /// <summary>The folder of the portraits in the current quality.</summary>
    public static string DataPath => $"Assets/AssetBundles/Characters{Quality}/general/";

    /// <summary>The part of a path that stands for the current quality, which can change while the game runs.</summary>
    internal static string Quality => GameManager.Existing?.QualityFolderName ?? "/HighQuality";

    public static string GetCharacterSkeletonPath(int id, string suffix) => GetCharacterSkeletonPath($"{id}", suffix);

    public static string GetCharacterSkeletonPath(string id, string suffix) => $"{DataPath}ch_{id}/ch_{id}{suffix}_SkeletonData.asset";

    /// <summary>
    /// Returns the path of the same portrait in low quality. That is enough if it is shown at two thirds of its size or less.
    /// </summary>
    public static string Small(string path) => path.Replace("/HighQuality/", "/LowQuality/");

    public static string GetCharacterSkeletonMaterialPath(int id, string suffix) => GetCharacterSkeletonMaterialPath($"{id}", suffix);

    public static string GetCharacterSkeletonMaterialPath(string id, string suffix) => $"{DataPath}ch_{id}/ch_{id}{suffix}_Material.mat";

    /// <summary>Returns the path of the small figure of a character or sister.</summary>
    public static string GetSDCharacterSkeletonPath(int id) => GetSDCharacterSkeletonPath($"{id}");

    public static string GetSDCharacterSkeletonPath(string id) => $"{SdDataPath}sd_{id}/sd_{id}_SkeletonData.asset";

    /// <summary>Loads all parts that a character's portrait has.</summary>
    /// <param name="handler">Called with the parts in the order of <see cref="LoadDataList"/>, and with null for each missing one.</param>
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
