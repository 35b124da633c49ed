namespace VEM.Network.Domain;

public class TeamListItemEntity
{
    public int team_id;
    public string team_name = "";

    /// <summary>At most five, in the order of their positions.</summary>
    public UnitEntity[] unit_list = [];

    /// <summary>At most two, in the order of their positions.</summary>
    public SisterEntity[] sister_unit_list = [];
}
