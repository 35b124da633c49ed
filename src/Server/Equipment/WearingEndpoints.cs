/*
 * Changes which equipment a character wears, by explicit choice, by removing everything or by
 * automatic selection. All three ways end in Dress, which replaces the character's whole set and
 * returns what she wears now. The link is stored only in the Wearer of each piece, where 0 means
 * that nobody wears it. Requests are checked before Dress runs, because Dress itself doesn't test
 * whether a piece fits.
 */
using VEM.Network.Domain;
using VEM.Rules.Stats;

namespace VEM.Server;

/// <summary>Equips characters, and removes their equipment.</summary>
sealed class WearingEndpoints : IEndpoints
{
    static readonly EquipmentPart[] parts = Enum.GetValues<EquipmentPart>();

    public void Add(EndpointTable table)
    {
        table.On<CharaDetailChangeEquipRequestEntity, CharaDetailChangeEquipResultEntity>(ApiName.CharaChangeEquip, Change);
        table.On<CharaDetailRemoveEquipRequestEntity, CharaDetailRemoveEquipResultEntity>(ApiName.CharaRemoveEquip, Remove);
        table.On<UnitAutoEquipRequestEntity, UnitAutoEquipEntity>(ApiName.CharaAutoEquip, Choose);
    }

    static CharaDetailChangeEquipResultEntity Change(Call call, CharaDetailChangeEquipRequestEntity request)
    {
        OwnedCharacter wearer = call.Player.Get<CharacterBook>().Get(request.unit_id);
        // The request has to name each part exactly once, in any order. As a piece belongs to one
        // part, this also keeps it from filling two slots.
        if (!request.change_equip_list.Select(slot => (EquipmentPart)slot.equip_part).Order().SequenceEqual(parts))
            throw Refusal.Notice("武器・防具・装飾品をひとつずつ指定してください。");
        // An id of 0 leaves the slot empty. The spread runs Fitting for all slots at once, so a
        // refusal comes before any wearer changes.
        OwnedEquipment[] pieces = [.. request.change_equip_list.Where(slot => slot.u_equip_id != 0).Select(Fitting)];
        return new() { equip_data = Dress(call, wearer, pieces) };

        OwnedEquipment Fitting(ChangeEquipEntity slot)
        {
            OwnedEquipment piece = call.Player.Get<EquipmentBook>().Get(slot.u_equip_id);
            return (int)piece.Kind.Part == slot.equip_part && CanWear(wearer, piece)
                ? piece
                : throw Refusal.Notice("このキャラクターは装備できません。");
        }
    }

    static CharaDetailRemoveEquipResultEntity Remove(Call call, CharaDetailRemoveEquipRequestEntity request) =>
        new() { equip_data = Dress(call, call.Player.Get<CharacterBook>().Get(request.unit_id), []) };

    /// <summary>
    /// Chooses the best free equipment. It takes nothing from other characters, and changes nothing if there is no improvement.
    /// </summary>
    static UnitAutoEquipEntity Choose(Call call, UnitAutoEquipRequestEntity request)
    {
        OwnedCharacter wearer = call.Player.Get<CharacterBook>().Get(request.unit_id);
        // A higher figure has to be better for every priority. Waiting times are better when
        // short, so their sum is inverted: 2 + 3 gives 0.2, while 4 + 6 gives only 0.1.
        Func<StatusEntity, float> figure = request.priority_type switch
        {
            1 => total => total.hp,
            2 => total => total.attack,
            3 => total => total.ex_gauge_rate,
            4 => total => 1f / (total.min_wt + total.max_wt),
            _ => throw Refusal.Notice("優先する能力を選んでください。"),
        };
        OwnedEquipment[] worn = [.. call.Player.Get<EquipmentBook>().WornBy(wearer.Id)];
        // Includes what she already wears, so that a current piece can be chosen again.
        ILookup<EquipmentPart, OwnedEquipment> free = call
            .Player.Get<EquipmentBook>()
            .Pieces.Where(piece => (piece.Wearer == 0 || piece.Wearer == wearer.Id) && CanWear(wearer, piece))
            .ToLookup(piece => piece.Kind.Part);
        OwnedEquipment[] best = [];
        // The value of a piece depends slightly on the others, so each part is chosen a second time.
        foreach (EquipmentPart part in parts.Concat(parts).Where(free.Contains))
        {
            // Drops the earlier choice for this part, so the second round compares all candidates
            // beside the other chosen parts. Parts without a free piece are skipped, so MaxBy
            // always has a candidate.
            OwnedEquipment[] others = [.. best.Where(piece => piece.Kind.Part != part)];
            best = [.. others, free[part].MaxBy(piece => Worth([.. others, piece]))!];
        }
        // Only a strictly better set replaces the worn one. On a tie she is dressed in the same
        // pieces again, which records no deed.
        return new() { equip_data = Dress(call, wearer, Worth(best) > Worth(worn) ? best : worn) };

        // Her power counts a little, so that she doesn't lose much of it for a tiny gain in the selected value.
        double Worth(OwnedEquipment[] set)
        {
            // The square root softens the influence of power. A set with 1% more of the figure but
            // 4% less power scores about 1.01 × 0.98 = 0.99 and loses.
            CharacterStats with = wearer.StatsWith([.. set.Select(piece => piece.AsEntity())]);
            return figure(with.Total()) * Math.Sqrt(with.Power());
        }
    }

    /// <summary>
    /// An owner of 0 means that any character can wear the piece.
    /// </summary>
    static bool CanWear(OwnedCharacter wearer, OwnedEquipment piece) => piece.Kind.Owner == 0 || piece.Kind.Owner == wearer.Id;

    /// <summary>A piece has only one wearer, so its previous one loses it.</summary>
    static EquipListEntity[] Dress(Call call, OwnedCharacter wearer, OwnedEquipment[] pieces)
    {
        // Has to come before the wearers change, because only the old value shows which pieces are
        // new to her.
        foreach (OwnedEquipment added in pieces.Where(piece => piece.Wearer != wearer.Id))
            call.Did(DeedKind.EquipmentWorn, added.Id);
        // Clearing comes before assigning, or pieces that stay on would lose their wearer again.
        // The array fixes the list before the loop changes the Wearer values it is selected by.
        foreach (OwnedEquipment old in call.Player.Get<EquipmentBook>().WornBy(wearer.Id).ToArray())
            old.Wearer = 0;
        foreach (OwnedEquipment piece in pieces)
            piece.Wearer = wearer.Id;
        return call.WornBy(wearer);
    }
}
