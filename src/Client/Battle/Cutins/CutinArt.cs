namespace VEM.Battle;

/// <summary>The assets of a character's cut-ins. Each can be missing.</summary>
public sealed record CutinArt(SkeletonData? Normal, SkeletonData? Ex, Sprite? Backdrop, Sprite? Crest, Sprite? Motif, Sprite? Plate)
{
    public static CutinArt None { get; } = new(null, null, null, null, null, null);

    public static string CUTIN_SKELETON_PATH => $"Assets/AssetBundles/Cutin/Characters{LoadCharacterSkeleton.Quality}/general/";

    /// <summary>
    /// Returns the path of the skeleton for normal cut-ins. It also contains the animation that is repeated after a victory, "wait_45F".
    /// </summary>
    public static string NormalPath(int id) => PathOf(id, "bc", "_SkeletonData.asset");

    public static string ExPath(int id) => PathOf(id, "ex", "_SkeletonData.asset");

    public static async Task<CutinArt> Load(int id, BattleLoadManager assets)
    {
        Task<Sprite?> Picture(string name) => assets.Load<Sprite>(PicturePath(id, name));
        var (normal, ex) = (assets.Load<SkeletonData>(NormalPath(id)), assets.Load<SkeletonData>(ExPath(id)));
        var (backdrop, crest, motif, plate) = (Picture("backdrop"), Picture("crest"), Picture("motif"), Picture("plate"));
        return new CutinArt(await normal, await ex, await backdrop, await crest, await motif, await plate);
    }

    public static string PicturePath(int id, string name) => PathOf(id, name, ".png");

    static string PathOf(int id, string name, string ending) => $"{CUTIN_SKELETON_PATH}{id}/{name}_{id}{ending}";
}
