using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The details of a character: one of the player's own with her current values, or a possible reward as obtained and at maximum growth.
/// </summary>
sealed class DetailEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<UnitDetailRequestEntity, UnitEntity>(ApiName.UnitDetail, (call, request) =>
            call.Describe(call.Player.Get<CharacterBook>().Get(request.unit_id))
        );
        table.On<QuestRewardCharaDataRequest, QuestRewardCharaDataEntity>(ApiName.QuestRewardChara, (_, request) =>
            new() { detail_unit_list = UnitEntities.Previews(request.unit_id) }
        );
    }
}
