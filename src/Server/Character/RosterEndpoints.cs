using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The lists of the player's characters. There is no request for removing the mark of new ones: it is removed after the first list that has
/// shown it.
/// </summary>
sealed class RosterEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.UnitList, ListCharacters);
        table.On(ApiName.SisterList, ListSisters);
    }

    static UnitListEntity ListCharacters(Call call)
    {
        List<OwnedCharacter> characters = call.Player.Get<CharacterBook>().Characters;
        var answer = new UnitListEntity { unit_list = [.. characters.Select(call.Describe)] };
        characters.ForEach(owned => owned.IsNew = false);
        return answer;
    }

    static SisterUnitListEntity ListSisters(Call call)
    {
        List<OwnedSister> sisters = call.Player.Get<SisterBook>().Sisters;
        var answer = new SisterUnitListEntity
        {
            shop_id = SisterRentals.Values.Shop,
            sister_unit_list = [.. sisters.Select(call.Describe)],
        };
        sisters.ForEach(owned => owned.IsNew = false);
        return answer;
    }
}
