using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Tells of one character: of the player's own as she is, and of a reward as she comes and as she may become.</summary>
sealed class DetailEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<UnitDetailRequestEntity, UnitDetailRepository>(ApiName.UnitDetail, (call, request) =>
            new() { result = call.Describe(call.Player.Get<CharacterBook>().Get(request.unit_id)) }
        );
        table.On<QuestRewardCharaDataRequest, QuestRewardCharaDataRepository>(ApiName.QuestRewardChara, (_, request) =>
            new() { result = { detail_unit_list = UnitEntities.Previews(request.unit_id) } }
        );
    }
}
