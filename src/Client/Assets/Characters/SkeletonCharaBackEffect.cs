namespace VEM.Assets;

/// <summary>The table of the characters that have a second back effect.</summary>
public sealed record SkeletonCharaBackEffect(string[] CharacterId)
{
    const string Path = "Assets/AssetBundles/Characters/AdjustData/SecondBackEffects.asset";

    public static async Task<bool> Has(string id, CancellationToken stop)
    {
        using IDisposableAsset<SkeletonCharaBackEffect>? table = await AssetWrapper<SkeletonCharaBackEffect>.Load(Path, stop);
        return table?.Value.CharacterId.Contains(id) == true;
    }
}
