/*
 * Adds the read episodes, seen parts and things from one table to the player if her start is the
 * seasoned one.
 */
namespace VEM.Server;

/// <summary>Gives the seasoned start its progress in the stories.</summary>
sealed class StoryStart : IStartPart
{
    sealed record StartTable([KeyOf(typeof(EpisodeTable))] int[] Read, int[] SeenParts, Reward[] Things);

    static readonly StartTable seasoned = Tables.Read<StartTable>("World/Starts/Seasoned/Story");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        var progress = call.Player.Get<StoryBook>();
        // The unions keep what the book already holds and can be repeated; the grant below can't.
        progress.Read.UnionWith(seasoned.Read);
        progress.SeenParts.UnionWith(seasoned.SeenParts);
        call.Grant(seasoned.Things);
    }
}
