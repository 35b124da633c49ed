namespace VEM.ContentBuilding;

/// <summary>One file of the finished content, and how to make it.</summary>
/// <param name="Key">The address under which the game loads it; one that begins with "Assets/" is downloaded.</param>
/// <param name="Origin">Changes with what the file is made of.</param>
sealed record Source(string Key, string Origin, Func<FinishedFile> Make)
{
    /// <summary>Changes whenever the result would: for a picture, also with the code that packs it.</summary>
    public string Fingerprint { get; } = Key.EndsWith(".png") ? $"{CodeFingerprint.Of(typeof(Source))} {Origin}" : Origin;

    public static bool IsDownloaded(string key) => key.StartsWith("Assets/");

    /// <summary>The key without what tells files of one name apart.</summary>
    public string Stem => Path.ChangeExtension(Key, null).Replace("_SkeletonData", "");
}
