namespace VEM.Network.Domain;

/// <summary>The character who wears a piece. Both names are "" if there is none.</summary>
public class EquippedUnitEntity
{
    public string character_name = "";
    public string unit_name = "";
    public int unit_id;
}
