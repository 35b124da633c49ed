/*
 * Fetches one kind of equipment by equip_id, not by the u_equip_id of an owned piece. The answer
 * therefore has the kind's maximum counts but no current level, experience or lock. A null text or
 * list in it keeps the empty initial value, whereas a null number makes the reader throw.
 */
namespace VEM.Network.Domain;

/// <summary>Requests the details of a kind of equipment that the player may not own.</summary>
public class EquipDetailRequest : IRequest<EquipDetailRepository>
{
    public int equip_id;
}

public class EquipDetailRepository : IResult
{
    public EquipDetailEntity result = new();
}

public class EquipDetailEntity
{
    public int equip_id;
    public string equip_name = "";
    public int equip_part;
    public int equip_type;
    public int exclusive_unit_id;
    public string exclusive_unit_name = "";
    public int exclusive_unit_illust_id;
    public int exclusive_unit_init_rarity;
    public string illust_id = "";
    public int rarity;
    public int max_limit_break_count;
    public int max_resonance_count;
    public PictureBookEquipPhaseStatusEntity[] phase_status_list = [];
}
