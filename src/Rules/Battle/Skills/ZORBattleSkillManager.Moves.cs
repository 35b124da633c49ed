/*
 * Moves notes along the grid by knock-back, shift or warp. Move picks the kind, DrawCells draws a
 * distance and Braced shortens it for shifts. A random number is drawn only in a branch that needs
 * one.
 */
namespace VEM.Rules.Battle;

// Effects that move notes, 200 to 203. An aura prevents all of them.
sealed partial class ZORBattleSkillManager
{
    void Move(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        if (target.IsAura)
            return;
        // Stops both kinds of shift before they draw, but neither knock-backs nor warps.
        bool isRooted = target.Effects.Has(SkillType.InvalidNoteMove);
        switch (effect.Type)
        {
            case SkillType.KnockBack:
                int cells = ZORBattleCalculationManager.CaluculationSkillKnockBack(DrawCells(effect, target, cast), cast.Attacker, target);
                target.AddKnockBackValue(cells, cast.Attacker);
                break;
            case SkillType.NoteMove when !isRooted:
                target.AddNoteMoveValue(Braced(DrawCells(effect, target, cast), target, cast.Attacker));
                if (target.Effects.Has(SkillType.DownNoteMove))
                    fight.Defences.AddEffectData(SkillType.DownNoteMove, target);
                break;
            case SkillType.NoteForceMove when !isRooted:
                target.MoveSetNote(target.NoteCount + Braced(DrawCells(effect, target, cast), target, cast.Attacker));
                break;
            case SkillType.Warp when !target.Team.IsBarrierSkill && !target.Team.IsFrozen:
                target.Warp(towards: effect.SkillValue1, mostCells: effect.SkillValue2);
                break;
        }
    }

    /// <summary>Draws the number of cells. It is lower for each lane between the target and the main target.</summary>
    int DrawCells(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        // Lowers both ends of the range alike: 3 to 5 cells with a cut of 1 become 1 to 3 two
        // lanes away. The + 1 makes the upper end inclusive.
        int cut = effect.SkillValue3 * Math.Abs(cast.DefenderIndex - target.LaneId);
        return fight.Random.Range(effect.SkillValue1 - cut, effect.SkillValue2 - cut + 1);
    }

    static int Braced(int cells, ZORBattleNote target, ZORBattleNote attacker)
    {
        // Each brace cuts what the previous one left: two of 5000 turn 10 cells into 5, then into
        // 3.
        foreach (var brace in target.Effects.Of(SkillType.DownNoteMove))
            if (attacker.IsChosen(brace.SkillValue2, brace.SkillValue3, Trait.AttackType) == true)
                cells -= PerTenThousand.Truncated(brace.SkillValue1, cells);
        return cells;
    }
}
