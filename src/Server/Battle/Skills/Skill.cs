using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A cost in points of the EX gauge; any number may stand for it.</summary>
public enum ExCost
{
    None = 0,
    All = ZORBattleNote.WholeGaugeCost,
}

/// <summary>A skill with a name and an icon: an EX skill, a sister's, or a boss's special one.</summary>
/// <param name="Cooldown">In CT.</param>
/// <param name="HasShowForTeam">
/// Whether the skill has a visual effect of its own, because it only helps the team while its owner's other skill attacks.
/// </param>
public sealed record Skill(
    string Name,
    SkillIcon Icon,
    Effect[] Effects,
    ExCost Cost = ExCost.None,
    int Cooldown = 0,
    bool HasShowForTeam = false
)
{
    /// <summary>
    /// The icon's number. A skill that changes the mode has a special icon, because the battle would otherwise ignore the change.
    /// </summary>
    public int IconId => Effects.Any(effect => effect.Type == SkillType.ModeChange) ? ZORBattleNote.ModeChangeIcon : Icon.Number;

    public string Text(Strength strength) => Effects.Text(strength) + (Cooldown > 0 ? $"\n再使用まで{Cooldown}CT。" : "");

    /// <summary>Returns the skill as screens outside the battle show it.</summary>
    public SkillEntity AsEntity(int id, SkillDataType use, Strength strength) =>
        new()
        {
            skill_data_type = (int)use,
            skill_id = id,
            skill_name = Name,
            skill_detail = Text(strength),
            icon_id = IconId,
            lv = strength.Level,
            max_lv = strength.MaxLevel,
            cost_ex_gauge = (int)Cost,
            is_unlock = 1,
        };

    /// <param name="show">The name of the effect that plays when it is used.</param>
    public BattleStartSkillDatumEntity AsRecord(int id, SkillDataType use, Strength strength, string show = "")
    {
        // A support is given once, so nothing may take it away.
        BattleStartSkillDatumEntity record = Effects.AsRecord(
            id,
            use,
            strength,
            use == SkillDataType.SisterSupport ? ReleaseKind.Kept : ReleaseKind.Ordinary
        );
        record.skill_name = Name;
        record.detail = Text(strength);
        record.icon_id = IconId;
        record.cost_ex_gauge = (int)Cost;
        record.cool_time = Cooldown;
        record.effect_id_main = show;
        return record;
    }
}
