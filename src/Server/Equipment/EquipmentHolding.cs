/*
 * Lets rewards consist of equipment, by describing a kind, counting the player's pieces and free
 * slots, and adding new pieces to the EquipmentBook.
 */
using VEM.Network.Domain;

namespace VEM.Server;

sealed class EquipmentHolding : Holding
{
    public override Description? Describe(Reward reward) =>
        EquipmentTable.Find(reward.Id) is { } kind
            ? new Description(reward, kind.Name, kind.Text, kind.Illust, kind.Rarity)
            {
                Equipment = new DetailEquipDataEntity
                {
                    equip_part = (int)kind.Part,
                    equip_type = (int)kind.WeaponKind,
                    lv = 1,
                },
            }
            : null;

    public override int Held(Call call, int id) => call.Player.Get<EquipmentBook>().Pieces.Count(piece => piece.Id == id);

    /// <summary>
    /// Slots are shared by all kinds of the same part, so the id only selects the part. An unknown
    /// id throws here, while Describe returns null for it.
    /// </summary>
    public override int Room(Call call, int id)
    {
        var equipment = call.Player.Get<EquipmentBook>();
        return equipment.Capacity - equipment.Of(EquipmentTable.Get(id).Part).Count();
    }

    /// <summary>
    /// Each copy becomes a piece with its own serial, but listeners hear of one deed with the whole
    /// count.
    /// </summary>
    public override void Add(Call call, Reward reward)
    {
        for (int i = 0; i < reward.Count; i++)
            call.Player.Get<EquipmentBook>().Add(new OwnedEquipment { Id = reward.Id, IsNew = true });
        call.Did(DeedKind.EquipmentGained, reward.Id, reward.Count);
    }
}
