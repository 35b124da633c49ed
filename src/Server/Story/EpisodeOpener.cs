namespace VEM.Server;

/// <summary>
/// Unlocks episodes permanently when their event stage is cleared, because the clear itself is reset with the event's next run.
/// </summary>
sealed class EpisodeOpener : IDeedListener
{
    static readonly ILookup<int, int> byStage = EpisodeTable.All.ToLookup(episode => episode.EventStage, episode => episode.Id);

    public static IEnumerable<int> OpenedBy(int stage) => byStage[stage];

    public void Hear(Call call, Deed deed)
    {
        if (deed.Kind == DeedKind.StageCleared && deed.Subject > 0)
            call.Player.Get<StoryBook>().Released.UnionWith(OpenedBy(deed.Subject));
    }
}
