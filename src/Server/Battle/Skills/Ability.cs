using VEM.Network.Domain;
using VEM.Rules.Battle;
using static VEM.Rules.Battle.TriggerType;

namespace VEM.Server;

/// <summary>An ability, which works without being used.</summary>
/// <param name="When">Only enemies have triggers. Without one, it is a passive ability with effects on its owner.</param>
public sealed record Ability(string Name, Effect[] Effects, Term<TriggerType>? When = null)
{
    /// <summary>
    /// Whether the trigger is an event, which applies the effect each time. For all other triggers the effect is removed afterwards, which
    /// needs the release kind of passives.
    /// </summary>
    bool IsEvent =>
        When?.Word
            is NormalAttack
                or AllyNormalDamage
                or AllySkillDamage
                or EnemyWithouttDamageSkill
                or AllyStunRecovery
                or AllyStunMember
                or AllyStunLane
                or AllyTurn
                or EveryCT;

    public string Text(Strength strength) =>
        When is null ? Effects.Text(strength) : $"{When.At(strength).Text}、{Effects.Text(strength, between: "")}";

    public BattleStartSkillDatumEntity AsRecord(int id, Strength strength)
    {
        SkillDataType use = When is null ? SkillDataType.Equip : SkillDataType.Enemy;
        BattleStartSkillDatumEntity record = Effects.AsRecord(id, use, strength, IsEvent ? ReleaseKind.Ordinary : ReleaseKind.Passive);
        (record.skill_name, record.detail) = (Name, Text(strength));
        if (When is not null)
            record.trigger = When.AsTrigger(strength, rate: record.skill_effect[0].apply_rate);
        return record;
    }
}
