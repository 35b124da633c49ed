namespace VEM.Server;

/// <summary>The episodes of all stories.</summary>
public static class EpisodeTable
{
    static readonly Dictionary<int, (Episode Episode, Story Story)> rows = StoryTable
        .All.SelectMany(story => story.Episodes, (story, episode) => (episode, story))
        .ToDictionary(row => row.episode.Id);

    /// <summary>Story by story: the main story, the events, the characters.</summary>
    public static IEnumerable<Episode> All => StoryTable.All.SelectMany(story => story.Episodes);

    public static Episode? Find(int id) => rows.GetValueOrDefault(id).Episode;

    /// <summary>A character's episodes, by rising love level.</summary>
    public static Episode[] OfCharacter(int id) => StoryTable.Find(id)?.Episodes ?? [];

    internal static Story StoryOf(Episode episode) => rows[episode.Id].Story;
}
