/*
 * Builds the equipment chapter, one list per equipment part, from the table of all kinds and two
 * of the player's books. EquipmentBook.Known decides whether a kind is collected, and
 * CollectionBook.Equipment whether it was seen.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>All kinds of equipment. A kind remains collected after the player has sold it.</summary>
static class PictureBookEquipment
{
    public static PictureBookEquipListEntity Describe(Call call, EquipmentPart part)
    {
        // Kinds not yet collected are listed too, so the array's length is the maximum and the set
        // is_get flags are the count.
        PictureBookEquipEntity[] kinds =
        [
            .. EquipmentTable.All.Where(kind => kind.Part == part).OrderBy(kind => kind.Id).Select(kind => Describe(call, kind)),
        ];
        return new PictureBookEquipListEntity
        {
            equip_part = (int)part,
            equip_count = kinds.Count(kind => kind.is_get.IsSet()),
            max_equip_count = kinds.Length,
            equip_list = kinds,
        };
    }

    static PictureBookEquipEntity Describe(Call call, Equipment kind)
    {
        // With 1, 2 and 3 known and 1 and 2 seen, only 3 gets a notice; an unknown 4 gets neither
        // flag.
        bool isKnown = call.Player.Get<EquipmentBook>().Known.Contains(kind.Id);
        return new PictureBookEquipEntity
        {
            equip_id = kind.Id,
            equip_name = kind.Name,
            equip_part = (int)kind.Part,
            equip_type = (int)kind.WeaponKind,
            exclusive_unit_id = kind.Owner,
            exclusive_unit_name = CharacterTable.Find(kind.Owner)?.Name ?? "",
            illust_id = kind.Illust,
            rarity = kind.Rarity,
            max_limit_break_count = kind.Grade.MaxLimitBreaks,
            max_resonance_count = kind.MaxResonance,
            phase_status_list = kind.Phases(),
            is_get = isKnown.AsFlag(),
            notice_flg = (isKnown && !call.Player.Get<CollectionBook>().Equipment.Contains(kind.Id)).AsFlag(),
        };
    }
}
