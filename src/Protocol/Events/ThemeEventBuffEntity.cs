namespace VEM.Network.Domain;

/// <summary>One bonus that a theme event gives a character.</summary>
public class ThemeEventBuffEntity
{
    /// <summary>1 attack, 2 HP.</summary>
    public int effect_type;

    /// <summary>Hundredths of a percent.</summary>
    public int effect_value;
}
