namespace VEM.Assets;

/// <summary>Some pictures and figures have a variant for the adult rating. The catalogue knows which.</summary>
static class RatingVariant
{
    /// <returns>The variant's path; null for the general rating and for assets without variants.</returns>
    public static string? Of<T>(string path)
    {
        if (GameManager.Existing?.GameRating != GameRatingType.adult || path.Contains("/adult"))
            return null;
        if (typeof(T) == typeof(Sprite))
            return path.Insert(path.LastIndexOf('/'), "/adult");
        return typeof(T) == typeof(SkeletonData) && path.Contains("general/") ? path.Replace("general/", "adult/") : null;
    }
}
