using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A kind of event's rows in the list of events.</summary>
public interface IEventListPart : IFeature
{
    IEnumerable<QuestEventDataEntity> Events(Call call);
}

sealed class EventList : IEndpoints
{
    public void Add(EndpointTable table) =>
        table.On(ApiName.QuestEventList, call => new QuestEventListRepository
        {
            result = { event_list = [.. call.World.Features.All<IEventListPart>().SelectMany(part => part.Events(call))] },
        });
}
