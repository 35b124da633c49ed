/*
 * Builds asset paths from a sister's id and the current quality folder; id 7 ends in
 * sd_7/sd_7_m1_SkeletonData.asset.
 */
namespace VEM.Assets;

/// <summary>The paths of sisters' animated portraits.</summary>
public static class LoadSisterSkeleton
{
    static string DataPath => $"Assets/AssetBundles/Sisters{LoadCharacterSkeleton.Quality}/";

    public static string GetSisterSkeletonPath(int id) => GetSisterSkeletonPath($"{id}");

    public static string GetSisterSkeletonPath(string id) => $"{DataPath}sd_{id}/sd_{id}_m1_SkeletonData.asset";
}
