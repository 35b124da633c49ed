namespace VEM.Network.Domain;

/// <summary>The values of a kind of equipment at one phase of its growth.</summary>
public class PictureBookEquipPhaseStatusEntity
{
    public int phase;
    public int limit_break_count;
    public int resonance_count;
    public int lv;
    public int max_lv;
    public EquipParameterListEntity[] parameter_list = [];
    public EquipSkillDataEntity skill_data = new();
}
