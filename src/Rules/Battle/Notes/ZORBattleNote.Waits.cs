using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// The cell on which a note is placed, at the start and after its actions.
public sealed partial class ZORBattleNote
{
    const int NearestPlace = 5;
    public const int ModeChangeIcon = 717;

    /// <summary>Whether the note goes to fixed cells from now on, after the rumble of a tutorial battle.</summary>
    internal bool IsTutorialPlay { get; set; }

    /// <summary>Whether the unit has the EX skill with this icon. Without it, <see cref="ModeChange"/> has no effect.</summary>
    public bool IsApolloModeChange => UnitData.ExSkillData.Any(skill => skill.icon_id == ModeChangeIcon);

    public int BaseMinWt() => GetBaseWt(UnitData.MinWt);

    public int BaseMaxWt() => GetBaseWt(UnitData.MaxWt);

    public int GetMinWt() => WithSpeed(BaseMinWt());

    public int GetMaxWt() => WithSpeed(BaseMaxWt());

    public int GetChargeWt() =>
        Math.Max(UnitData.ChargeWt - PerTenThousand.Truncated(1 + Effects.Sum(ChargeSpeedUp), UnitData.ChargeWt), 1);

    /// <summary>A group charges together, with the average of its waits.</summary>
    public static int GetChargeWt(IReadOnlyList<ZORBattleNote> group) => group.Sum(note => note.GetChargeWt()) / group.Count;

    public int GetWeight()
    {
        int rate = Effects.Sum(WaitUp) + Effects.SumEffectValue(WaitUpType) + Effects.SumEffectValue(WaitUpTypeOut);
        rate += SumPerAllyOfRace(WaitUpRace) - Effects.Sum(WaitDown);
        return Math.Clamp((int)MathF.Ceiling(PerTenThousand.Raised(rate, UnitData.Weight)), 1, 999);
    }

    /// <summary>For the preview of an attack: the furthest cell on which the note can be placed.</summary>
    public int GetRestartCell() => Redirected(Math.Max(GetMaxWt(), NearestPlace));

    /// <summary>For the previews of a charge and a unison: the note's cell after some count ticks.</summary>
    public int GetCellAfter(int ticks) => ticks < StunWT ? NoteCount : Math.Clamp(GetArriveCount() - ticks, 0, GridMax);

    internal void InitializeNotePosition()
    {
        int lead = Effects.Sum(PassiveFirstCtDown) + Effects.Sum(SpdUpValue);
        int cell = DrawCell(Math.Max(UnitData.InitMinWt - lead, NearestPlace), Math.Max(UnitData.InitMaxWt - lead, NearestPlace));
        IsCharge = false;
        SetMoving(cell, NoteMotion.Jump);
    }

    /// <summary>Places the note after it has acted.</summary>
    internal void DeployNote()
    {
        int nearest = NearestPlace + fight.Field.Value1(FieldEffectType.CtIncreasedUpperLimit, this);
        int cell = DrawCell(OnLane(GetMinWt()), OnLane(GetMaxWt()));
        if (IsTutorialPlay)
            cell = LaneId == 0 ? 5 : 10;
        IsCharge = false;
        SetMoving(Redirected(cell), NoteMotion.Deploy);

        int OnLane(int wait) => Math.Min(Math.Max(wait, nearest), GridMax);
    }

    int DrawCell(int min, int max)
    {
        int cell = fight.Random.Range(min, max + 1);
        return Effects.Has(EnchantCtLottery) && fight.Random.Roll() < Effects.Sum(EnchantCtLottery) ? min : cell;
    }

    /// <summary>Some effects determine the cell: a fixed one, or that of an ally.</summary>
    int Redirected(int cell)
    {
        if (Effects.First(MoveBackTargetFix) is { SkillValue1: > 0 } fixedCell)
            return Math.Min(fixedCell.SkillValue1, GridMax);
        if (Effects.First(MoveBackTarget) is { } besideAlly)
            return Team.Units.Where(note => note.PrevNoteCount != 0).NthCell(besideAlly.SkillValue1) ?? cell;
        return cell;
    }

    IEnumerable<ZORBattleSkillData> GetModeChangeEffect() =>
        Effects.Has(ModeChangeB) ? Effects.Of(ModeChangeB)
        : Effects.Has(ModeChange) && IsApolloModeChange ? Effects.Of(ModeChange)
        : [];

    int GetBaseWt(int wait) =>
        wait + GetModeChangeEffect().Sum(mode => mode.SkillValue3) + fight.Field.Value2(FieldEffectType.ExRateCtUp, this);

    int WithSpeed(int wait)
    {
        int up = SumPerAllyOfRace(SpdUpRace);
        foreach (var effect in Effects)
            up += effect.Type switch
            {
                SpdUp or SpdUpTransform => effect.SkillValue1,
                SpdUpType or SpdUpTypeOut or SpdUpTypeCount or SpdUpAffiliatCount => effect.SkillEffectValue,
                EnchantUnisonCTDown when IsUnison && ActingInUnison() >= effect.SkillValue2 => effect.SkillValue1,
                _ => 0,
            };
        return wait - PerTenThousand.Ceiling(up, wait) + PerTenThousand.Ceiling(Effects.Sum(SpdDown), wait) - Effects.Sum(SpdUpValue);
    }

    int ActingInUnison() => Team.Count(note => note.IsUnison && note.PrevNoteCount == 0);

    int SumPerAllyOfRace(SkillType type) => Effects.Of(type).Sum(effect => effect.SkillValue1 * Team.Count(Trait.Race, effect.SkillValue2));
}
