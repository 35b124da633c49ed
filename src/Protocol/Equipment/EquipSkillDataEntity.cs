namespace VEM.Network.Domain;

/// <summary>The ability of a piece; -1 for none.</summary>
public class EquipSkillDataEntity
{
    public int skill_id = -1;
    public int lv = -1;
    public string skill_detail = "";
}
