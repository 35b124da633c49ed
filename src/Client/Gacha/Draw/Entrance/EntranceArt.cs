namespace VEM.Gacha;

/// <summary>The pictures and skeletons of a character's entrance animation. Each of them may be missing.</summary>
/// <param name="First">The character in everyday clothes; null if she doesn't transform.</param>
/// <param name="Final">The character in battle dress. If this skeleton is missing, her cut-in from the battle is used.</param>
public sealed record EntranceArt(SkeletonData? First, SkeletonData? Final, Sprite? Backdrop, Sprite? Crest, Sprite? Motif)
{
    public const string Folder = "Assets/AssetBundles/GachaCharaAnim";

    public static EntranceArt None { get; } = new(null, null, null, null, null);

    /// <param name="shown">Releases the assets when it is cancelled.</param>
    public static async Task<EntranceArt> Load(GachaEmissionModel result, CancellationToken shown)
    {
        var assets = new BattleLoadManager(shown);
        int id = result.UnitId;
        Task<Sprite?> Picture(string name) => assets.Load<Sprite>(CutinArt.PicturePath(id, name));
        Task<SkeletonData?> first = result.IsTop ? assets.Load<SkeletonData>(FormPath(id, "m0")) : Task.FromResult<SkeletonData?>(null);
        var (backdrop, crest, motif) = (Picture("backdrop"), Picture("crest"), Picture("motif"));
        SkeletonData? final = await assets.Load<SkeletonData>(FormPath(id, "m1"));
        return new EntranceArt(
            final is null ? null : await first,
            final ?? await assets.Load<SkeletonData>(CutinArt.NormalPath(id)),
            await backdrop,
            await crest,
            await motif
        );
    }

    /// <summary>Loads one of the skeletons that all characters share; null if it is missing.</summary>
    public static Task<SkeletonData?> LoadStaging(string name, CancellationToken shown) =>
        new BattleLoadManager(shown).Load<SkeletonData>($"{Folder}/{name}/{name}_SkeletonData.asset");

    static string FormPath(int id, string form) =>
        $"{Folder}{LoadCharacterSkeleton.Quality}/general/tf_{id}/tf_{id}_{form}_SkeletonData.asset";
}
