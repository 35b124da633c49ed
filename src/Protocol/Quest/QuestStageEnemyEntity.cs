/*
 * Carries one enemy's identity, traits, power, status, skills and resistances as plain fields.
 * Strings, the skill array and the nested objects start out empty rather than null.
 */
namespace VEM.Network.Domain;

/// <summary>One enemy of a stage, as shown before the battle.</summary>
public class QuestStageEnemyEntity
{
    public int unit_illust_id;
    public int attr_type;
    public int rarity;
    public int camp;
    public int attack_type;
    public int is_boss;
    public string character_name = "";
    public string unit_name = "";
    public string unit_detail = "";
    public int power;
    public UnitStatusEntity status_data = new();
    public SkillEntity[] skill_data = [];
    public UnitResistData resist_data = new();
}
