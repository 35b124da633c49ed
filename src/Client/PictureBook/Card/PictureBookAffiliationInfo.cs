namespace VEM.PictureBook;

/// <summary>How a school is shown on the profile cards.</summary>
/// <param name="File">The file name of the school's emblem and pattern.</param>
public sealed record PictureBookAffiliationInfo(string Japanese, string English, string File, SKColor Color)
{
    const string Folder = "Assets/AssetBundles/Sprites/PictureBook/";

    /// <summary>The schools, by the number of a character's affiliation.</summary>
    public static IReadOnlyList<PictureBookAffiliationInfo> All { get; } =
    [
        new("無所属", "FREE WANDERER", "Wanderer", new(0x2a, 0x8a, 0x7c)),
        new("新星学園", "NOVA ACADEMY", "Nova", new(0xd0, 0x48, 0x58)),
        new("流星学園", "METEOR ACADEMY", "Meteor", new(0x38, 0x68, 0xcc)),
        new("ネビュラ", "NEBULA", "Nebula", new(0x70, 0x44, 0xb8)),
    ];

    public string EmblemPath => $"{Folder}Emblem/{File}.png";
    public string PatternPath => $"{Folder}Window/{File}.png";
}
