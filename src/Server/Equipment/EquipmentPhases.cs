using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The possible values of a kind of equipment, for previews.</summary>
public static class EquipmentPhases
{
    /// <summary>
    /// The values at level 1, at the maximum level after the last limit break and, if it can resonate, after the last resonance.
    /// </summary>
    public static PictureBookEquipPhaseStatusEntity[] Phases(this Equipment kind)
    {
        var fresh = new OwnedEquipment { Id = kind.Id };
        OwnedEquipment grown = AtCap(fresh with { LimitBreaks = kind.Grade.MaxLimitBreaks });
        OwnedEquipment[] phases = kind.CanResonate ? [fresh, grown, AtCap(grown with { Resonance = kind.MaxResonance })] : [fresh, grown];
        return [.. phases.Select((piece, index) => Phase(index + 1, piece.AsEntity()))];
    }

    static OwnedEquipment AtCap(OwnedEquipment piece) => piece with { Level = piece.MaxLevel };

    static PictureBookEquipPhaseStatusEntity Phase(int number, EquipListEntity piece) =>
        new()
        {
            phase = number,
            limit_break_count = piece.limit_break_count,
            resonance_count = piece.resonance_count,
            lv = piece.lv,
            max_lv = piece.max_lv,
            parameter_list = piece.parameter_list,
            skill_data = piece.skill_data,
        };
}
