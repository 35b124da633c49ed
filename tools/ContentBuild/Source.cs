namespace VEM.ContentBuilding;

/// <summary>One file of the finished content, and how to make it.</summary>
/// <param name="Key">The address by which the game loads it. Files whose keys begin with "Assets/" are downloaded.</param>
/// <param name="Origin">The fingerprint of everything from which the file is made.</param>
sealed record Source(string Key, string Origin, Func<FinishedFile> Make)
{
    /// <summary>Changes whenever the result would. For pictures it also covers the code that encodes them.</summary>
    public string Fingerprint { get; } = Key.EndsWith(".png") ? $"{CodeFingerprint.Of(typeof(Source))} {Origin}" : Origin;

    public static bool IsDownloaded(string key) => key.StartsWith("Assets/");

    /// <summary>The key without the endings in which the files of one skeleton differ.</summary>
    public string Stem => Path.ChangeExtension(Key, null).Replace("_SkeletonData", "");
}
