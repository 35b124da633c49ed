using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a kind of equipment can become, for whoever looks at one without owning it.</summary>
public static class EquipmentPhases
{
    /// <summary>At level 1, at its cap after the last limit break and, if it can resonate, at the cap after the last resonance.</summary>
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
