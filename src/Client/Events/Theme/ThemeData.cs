namespace VEM.Events;

/// <summary>What a theme can be about.</summary>
public enum ThemeType
{
    Camp = 0,
    Affiliation = 1,
    SpecialWeapon = 2,
    Constellation = 3,
    SchoolYear = 4,
    Character = 5,
    Attribute = 6,
    Type = 7,
}

/// <summary>One tag of a theme.</summary>
public sealed record ThemeData(ThemeType Type, int Value, string Name)
{
    public string IconPath => $"Assets/AssetBundles/Sprites/Theme/theme_{(int)Type:D2}{Value:D2}.png";
}
