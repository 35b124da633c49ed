namespace VEM.Events;

/// <summary>The protocol's <c>event_pattern</c> of a box gacha. The names are those of the box's skins.</summary>
public enum BoxGachaType
{
    None = 0,
    Normal = 1,
    Oracle = 2,
    Anniversary = 3,
}
