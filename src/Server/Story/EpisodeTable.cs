namespace VEM.Server;

/// <summary>The episodes of all stories.</summary>
public static class EpisodeTable
{
    static readonly Dictionary<int, (Episode Episode, Story Story)> rows = StoryTable
        .All.SelectMany(story => story.Episodes, (story, episode) => (episode, story))
        .ByKey("World/Stories, episodes", row => row.episode.Id);

    /// <summary>In the order of the stories: the main story, the events, the characters.</summary>
    public static IEnumerable<Episode> All => StoryTable.All.SelectMany(story => story.Episodes);

    public static Episode? Find(int id) => rows.GetValueOrDefault(id).Episode;

    /// <summary>A character's episodes, in the order of their love levels.</summary>
    public static Episode[] OfCharacter(int id) => StoryTable.Find(id)?.Episodes ?? [];

    internal static Story StoryOf(Episode episode) => rows[episode.Id].Story;
}
