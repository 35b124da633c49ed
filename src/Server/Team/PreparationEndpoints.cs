using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Sets the badges of the preparation screen, for new entries that the player has not seen in any list yet.</summary>
sealed class PreparationEndpoints : IEndpoints
{
    public void Add(EndpointTable table) => table.On(ApiName.PreparationTop, CountNew);

    static PreparationTopEntity CountNew(Call call)
    {
        int characters = call.Player.Get<CharacterBook>().Characters.Count(owned => owned.IsNew);
        int sisters = call.Player.Get<SisterBook>().Sisters.Count(owned => owned.IsNew);
        int pieces = call.Player.Get<EquipmentBook>().Pieces.Count(piece => piece.IsNew);
        return new() { chara_batch = characters + sisters, equip_batch = pieces };
    }
}
