using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// How an effect is added to the list, and which others it replaces.
public sealed partial class SkillEffectList
{
    internal void SetSkillEffect(ZORBattleSkillData effect)
    {
        fight.Listener?.Ran(effect.TimeType);
        if (effect.TimeType == SkillTimeType.SelfActionNotTimeLine0)
        {
            if (note.NoteCount == 0)
            {
                held.Add(effect);
                return;
            }
            effect.TimeType = SkillTimeType.SelfAction;
        }
        var collapse = First(Collapse);
        if (effect.Type == Collapse)
        {
            if (collapse != null)
                return;
            collapseCount = 0;
        }
        MakeRoomFor(effect.Type);

        // A collapse stays at the end, so that a cure that removes only some debuffs gets to it last.
        effects.Insert(collapse == null ? effects.Count : effects.Count - 1, effect);
        fight.Listener?.EffectPlaced(note, effect);
        Activate(effect);
    }

    /// <summary>Effects on a note that is still at the action line stay held.</summary>
    internal void PlaceHeldEffects()
    {
        var due = held.ToArray();
        held.Clear();
        foreach (var effect in due)
            SetSkillEffect(effect);
    }

    /// <summary>Types that are not listed here stack.</summary>
    void MakeRoomFor(SkillType type)
    {
        switch (type)
        {
            case Stealth:
                RemoveAll(Stealth, Provocation, SupprProvocation);
                break;
            case Provocation:
                Remove(First(Stealth));
                break;
            case SupprProvocation:
                RemoveAll(SupprProvocation, Stealth);
                break;
            case AddRush or AddRushNormalAttack:
                RemoveAll(AddRush, AddRushNormalAttack);
                break;
            case HitBuff or HitBuffB when First(type)?.SkillValue3 == 1:
            case StunBarrier or BuffReleaseBarrier or SubType or StunGaugeUp or NormalAttackKnockBackUp or AddDeityAttribute:
            case SkillType.Target or Purgatory or ForceWeak or Stigmata or NoteMoveInvert or ExtremelyCold or WeakPoint or ModeChangeB:
                Remove(First(type));
                break;
            case var _ when type.IsCostDown:
                Remove(effects.Find(effect => effect.Type.IsCostDown));
                break;
        }
    }

    void RemoveAll(params SkillType[] types) => effects.FindAll(effect => types.Contains(effect.Type)).ForEach(effect => Remove(effect));

    void Activate(ZORBattleSkillData effect)
    {
        if (BarrierSkillData.IsBarrier(effect.Type) && note.Team.HP > 0)
            note.Team.SetBarrierSkill(effect, note);
        else if (effect.Type == Charge)
            note.HoldCharge();
        else if (effect.Type == Stealth && note.Team.Units.TrueForAll(ally => ally.IsStealth))
            RevealOne();
    }

    /// <summary>A whole team can't be in stealth: the ally whose stealth would end first loses it.</summary>
    void RevealOne()
    {
        var revealed = note.Team.Units.Where(ally => ally != note).MinBy(ally => ally.Effects.First(Stealth)!.Time);
        revealed ??= note.LaneId == 0 ? note : null;
        revealed?.Effects.Remove(revealed.Effects.First(Stealth));
    }
}
