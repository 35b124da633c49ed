namespace VEM.Assets;

/// <summary>Finds the variants for the adult rating. Only some pictures and figures have one: look it up in the catalogue.</summary>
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
