namespace VEM.Network.Domain;

/// <summary>The ability of a piece; -1 where there is none.</summary>
public class EquipSkillDataEntity
{
    public int skill_id = -1;
    public int lv = -1;
    public string skill_detail = "";
}
