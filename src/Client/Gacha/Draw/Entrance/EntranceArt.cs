namespace VEM.Gacha;

/// <summary>What one character's entrance is made of. Any of it may be missing.</summary>
/// <param name="First">In everyday clothes; null for one who does not transform.</param>
/// <param name="Final">In battle dress; her cut-in of the battle stands in where that is missing.</param>
public sealed record EntranceArt(SkeletonData? First, SkeletonData? Final, Sprite? Backdrop, Sprite? Crest, Sprite? Motif)
{
    public const string Folder = "Assets/AssetBundles/GachaCharaAnim";

    public static EntranceArt None { get; } = new(null, null, null, null, null);

    /// <param name="shown">Gives everything back.</param>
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

    /// <summary>One of the skeletons that all characters share; null where it is missing.</summary>
    public static Task<SkeletonData?> LoadStaging(string name, CancellationToken shown) =>
        new BattleLoadManager(shown).Load<SkeletonData>($"{Folder}/{name}/{name}_SkeletonData.asset");

    static string FormPath(int id, string form) =>
        $"{Folder}{LoadCharacterSkeleton.Quality}/general/tf_{id}/tf_{id}_{form}_SkeletonData.asset";
}
