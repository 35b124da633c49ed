using VEM.Network.Domain;
using VEM.Rules.Figures;

namespace VEM.Server;

/// <summary>Putting equipment on a character, and taking it off.</summary>
sealed class WearingEndpoints : IEndpoints
{
    static readonly EquipmentPart[] parts = Enum.GetValues<EquipmentPart>();

    public void Add(EndpointTable table)
    {
        table.On<CharaDetailChangeEquipRequestEntity, CharaDetailChangeEquipResultRepository>(ApiName.CharaChangeEquip, Change);
        table.On<CharaDetailRemoveEquipRequestEntity, CharaDetailRemoveEquipResultRepository>(ApiName.CharaRemoveEquip, Remove);
        table.On<UnitAutoEquipRequestEntity, UnitAutoEquipRepository>(ApiName.CharaAutoEquip, Choose);
    }

    static CharaDetailChangeEquipResultRepository Change(Call call, CharaDetailChangeEquipRequestEntity request)
    {
        OwnedCharacter wearer = call.Player.Get<Roster>().Get(request.unit_id);
        if (!request.change_equip_list.Select(slot => (EquipmentPart)slot.equip_part).Order().SequenceEqual(parts))
            throw Refusal.Notice("武器・防具・装飾品をひとつずつ指定してください。");
        OwnedEquipment[] pieces = [.. request.change_equip_list.Where(slot => slot.u_equip_id != 0).Select(Fitting)];
        return new() { result = { equip_data = Dress(call, wearer, pieces) } };

        OwnedEquipment Fitting(ChangeEquipEntity slot)
        {
            OwnedEquipment piece = call.Player.Get<Armory>().Get(slot.u_equip_id);
            return (int)piece.Kind.Part == slot.equip_part && CanWear(wearer, piece)
                ? piece
                : throw Refusal.Notice("このキャラクターは装備できません。");
        }
    }

    static CharaDetailRemoveEquipResultRepository Remove(Call call, CharaDetailRemoveEquipRequestEntity request) =>
        new() { result = { equip_data = Dress(call, call.Player.Get<Roster>().Get(request.unit_id), []) } };

    /// <summary>It takes nothing from anybody else.</summary>
    static UnitAutoEquipRepository Choose(Call call, UnitAutoEquipRequestEntity request)
    {
        OwnedCharacter wearer = call.Player.Get<Roster>().Get(request.unit_id);
        Func<Gear, float> worth = request.priority_type switch
        {
            1 => gear => gear.Hp,
            2 => gear => gear.Attack,
            3 => gear => gear.ExRate,
            4 => gear => gear.Wait,
            _ => throw Refusal.Notice("優先する能力を選んでください。"),
        };
        OwnedEquipment[] best =
        [
            .. call
                .Player.Get<Armory>()
                .Pieces.Where(piece => (piece.Wearer == 0 || piece.Wearer == wearer.Id) && CanWear(wearer, piece))
                .GroupBy(piece => piece.Kind.Part)
                .Select(part => part.MaxBy(Rank)!),
        ];
        return new() { result = { equip_data = Dress(call, wearer, best) } };

        (float Worth, int Power, bool IsWorn) Rank(OwnedEquipment piece)
        {
            Standing with = wearer.StandingWith([piece.AsEntity()]);
            return (worth(with.Gear), with.Power(), piece.Wearer != 0);
        }
    }

    static bool CanWear(OwnedCharacter wearer, OwnedEquipment piece) => piece.Kind.Owner == 0 || piece.Kind.Owner == wearer.Id;

    /// <summary>A piece knows only one wearer, so whoever had it loses it with this.</summary>
    static EquipListEntity[] Dress(Call call, OwnedCharacter wearer, OwnedEquipment[] pieces)
    {
        foreach (OwnedEquipment added in pieces.Where(piece => piece.Wearer != wearer.Id))
            call.Did(DeedKind.EquipmentWorn, added.Id);
        foreach (OwnedEquipment old in call.Player.Get<Armory>().WornBy(wearer.Id).ToArray())
            old.Wearer = 0;
        foreach (OwnedEquipment piece in pieces)
            piece.Wearer = wearer.Id;
        return call.WornBy(wearer);
    }
}
