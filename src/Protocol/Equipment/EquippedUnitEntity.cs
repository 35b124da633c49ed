namespace VEM.Network.Domain;

/// <summary>Who wears a piece; both names are "" when nobody does.</summary>
public class EquippedUnitEntity
{
    public string character_name = "";
    public string unit_name = "";
    public int unit_id;
}
