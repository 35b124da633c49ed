namespace VEM.Events;

/// <summary>The types of box gacha, with the numbers that the server uses. The skins of the box's animation have the same names.</summary>
public enum BoxGachaType
{
    None = 0,
    Normal = 1,
    Oracle = 2,
    Anniversary = 3,
}
