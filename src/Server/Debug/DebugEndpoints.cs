using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What the development tools ask for.</summary>
sealed class DebugEndpoints : IEndpoints
{
    public void Add(EndpointTable table) => table.On(ApiName.DebugGachaUnitList, ListUnits);

    static GachaDebugUnitListRepository ListUnits(Call call) =>
        new()
        {
            result =
            {
                unit_list =
                [
                    .. CharacterTable.All.Select(each => new GachaDebugUnitEntity
                    {
                        unit_id = each.Id,
                        illust_id = $"{each.Id}",
                        unit_name = each.Name,
                    }),
                ],
            },
        };
}
