namespace VEM.Rules.Battle;

/// <summary>The use of an EX skill, for the stage.</summary>
/// <param name="Slot">0 or 1.</param>
/// <param name="TargetLanes">The lanes that a player's skill will probably reach.</param>
public sealed record ExSkillUse(
    ZORBattleNote User,
    ZORBattleNote Target,
    int Slot,
    BattleStartSkillDatumEntity Skill,
    IReadOnlyList<int> TargetLanes
)
{
    /// <summary>Whether it is the skill of an awakened unit, which has its own cut-in and voices.</summary>
    public bool IsBurst => Skill.skill_id > 0;

    /// <summary>0 and 1 for the two skills, 2 and 3 for their awakened forms.</summary>
    internal int Number => IsBurst ? Slot + 2 : Slot;
}
