using VEM.Rules.Stats;

namespace VEM.Equipment;

/// <summary>The pieces that the player has chosen for a character, and the power that she would have with them.</summary>
public sealed class CharaDetailEquipListSelectModel
{
    readonly EquipDataModel[] worn;
    readonly Dictionary<EquipPartType, EquipDataModel> pending;

    /// <summary>Starts with the pieces that the character wears.</summary>
    /// <param name="owned">All pieces of the player, including those that a filter hides.</param>
    public CharaDetailEquipListSelectModel(UnitModel unit, IEnumerable<EquipDataModel> owned)
    {
        Unit = unit;
        worn = [.. owned.Where(IsHers)];
        pending = worn.ToDictionary(piece => piece.EquipPart);
    }

    public UnitModel Unit { get; }
    public bool IsChanged => !pending.Values.ToHashSet().SetEquals(worn);

    public EquipDataModel? this[EquipPartType part] => pending.GetValueOrDefault(part);

    /// <summary>The chosen pieces that other characters wear, in the order of the parts.</summary>
    public EquipDataModel[] WornByOthers =>
        [.. pending.Values.Where(piece => piece.IsWorn && !IsHers(piece)).OrderBy(piece => piece.EquipPart)];

    bool IsHers(EquipDataModel piece) => piece.EquippedUnit.UnitId == Unit.GetIdValue();

    /// <returns>False if only another character can wear the piece.</returns>
    public bool Put(EquipDataModel piece)
    {
        if (!piece.CanBeWornBy(Unit.GetIdValue()))
            return false;
        pending[piece.EquipPart] = piece;
        return true;
    }

    public void TakeOff(EquipPartType part) => pending.Remove(part);

    public CharaDetailChangeEquipRequestEntity Request() => Request(Unit.GetIdValue(), part => this[part]);

    /// <summary>Creates the request that gives a character exactly these pieces.</summary>
    public static CharaDetailChangeEquipRequestEntity Request(int unitId, Func<EquipPartType, EquipDataModel?> pieceOf) =>
        new()
        {
            unit_id = unitId,
            change_equip_list =
            [
                .. EquipChoices.Parts.Select(part => new ChangeEquipEntity
                {
                    equip_part = (int)part,
                    u_equip_id = pieceOf(part)?.U_Id ?? 0,
                }),
            ],
        };

    public int Power()
    {
        UnitBaseStatusEntity bare = Unit.BaseStatus.base_data;
        // The character's status includes the enchantments of the pieces that she wears now, so only add the difference.
        StatusModel own = Unit.Status.Add(
            new StatusModel
            {
                Hp = Gained(EquipEnchantEffectType.HP, (int)bare.hp),
                Attack = Gained(EquipEnchantEffectType.Attack, bare.attack),
                InitExGauge = Gained(EquipEnchantEffectType.InitEX, bare.init_ex_gauge),
                Critical = Gained(EquipEnchantEffectType.Crt, bare.critical, unit: 100),
            }
        );
        var gear = new EquipmentStats(
            Sum(EquipParameterType.HP),
            Sum(EquipParameterType.ATK) + pending.Values.Sum(piece => piece.SpAttackBonus),
            Sum(EquipParameterType.EX),
            Sum(EquipParameterType.CRT),
            Sum(EquipParameterType.START_EX),
            Sum(EquipParameterType.WAIT),
            pending.Values.Sum(piece => piece.GetEnchantPower())
        );
        var status = new UnitStatusEntity { base_data = own.AsEntity(), add_love_lv = Unit.LoveStatus.AsEntity() };
        return new CharacterStats(status, gear, Unit.Skills[0].Lv, Unit.Skills[1].IsUnlocked ? Unit.Skills[1].Lv : 0).Power();

        int Sum(EquipParameterType type) => pending.Values.Sum(piece => piece.GetParameter(type));
    }

    int Gained(EquipEnchantEffectType type, int bare, int unit = 1)
    {
        return pending.Values.Sum(Effect) - Unit.Equips.Sum(Effect);

        int Effect(EquipDataModel piece) => (int)MathF.Round(piece.GetEnchantEffectParameter(bare, type) * unit);
    }
}
