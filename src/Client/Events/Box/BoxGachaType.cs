namespace VEM.Events;

/// <summary>The types of box gacha, with the numbers that the server uses. The names are those of the box's skins.</summary>
public enum BoxGachaType
{
    None = 0,
    Normal = 1,
    Oracle = 2,
    Anniversary = 3,
}
