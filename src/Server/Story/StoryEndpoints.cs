using VEM.Network.Domain;

namespace VEM.Server;

sealed class StoryEndpoints : IEndpoints
{
    public void Add(EndpointTable table) =>
        // How an episode was read changes nothing in this world.
        table.On<StorySaveDataRequest, StorySaveDataRepository>(ApiName.StoryDataSave, (_, _) => new StorySaveDataRepository());
}
