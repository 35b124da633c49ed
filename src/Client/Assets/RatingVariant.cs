namespace VEM.Assets;

/// <summary>
/// Finds the variants of assets for the adult rating. Only some assets have one, so check whether the catalogue contains the path.
/// </summary>
static class RatingVariant
{
    /// <returns>The path that a variant would have; null for the general rating, and for types without variants.</returns>
    public static string? Of<T>(string path)
    {
        if (GameManager.Existing?.GameRating != GameRatingType.adult || path.Contains("/adult"))
            return null;
        if (typeof(T) == typeof(Sprite))
            return path.Insert(path.LastIndexOf('/'), "/adult");
        return typeof(T) == typeof(SkeletonData) && path.Contains("general/") ? path.Replace("general/", "adult/") : null;
    }
}
