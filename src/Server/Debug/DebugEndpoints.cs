using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What the development tools ask for.</summary>
sealed class DebugEndpoints : IEndpoints
{
    sealed record Recipes(Character[] Characters);

    sealed record Character(int Id, string Name);

    static readonly Character[] characters = Tables.Read<Recipes>("Recipes/Characters").Characters;

    public void Add(EndpointTable table) => table.On(ApiName.DebugGachaUnitList, ListUnits);

    static GachaDebugUnitListRepository ListUnits(Call call) =>
        new()
        {
            result =
            {
                unit_list =
                [
                    .. characters.Select(each => new GachaDebugUnitEntity
                    {
                        unit_id = each.Id,
                        illust_id = $"{each.Id}",
                        unit_name = each.Name,
                    }),
                ],
            },
        };
}
