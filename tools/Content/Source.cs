namespace VEM.ContentBuilding;

/// <summary>One file of the finished content, and how to make it.</summary>
/// <param name="Key">The address under which the game loads it; one that begins with "Assets/" is downloaded.</param>
/// <param name="Fingerprint">Changes whenever the result would.</param>
sealed record Source(string Key, string Fingerprint, Func<FinishedFile> Make)
{
    /// <summary>The key without what tells files of one name apart.</summary>
    public string Stem => Path.ChangeExtension(Key, null).Replace("_SkeletonData", "");
}
