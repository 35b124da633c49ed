namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>adv_type</c>.</summary>
public enum StoryKind
{
    Main = 1,
    Event = 2,
    Unit = 3,
}

/// <summary>A series of episodes: a chapter of the main story, an event's story or a character's story.</summary>
/// <param name="Id">The chapter's number, the event's quest id or the character's id; unique among all kinds.</param>
/// <param name="File">The chapter file with its scenarios, below <c>Adventure</c>.</param>
/// <param name="Part">The part of the main story to which a chapter belongs. That part's side story has the same number plus 1000.</param>
public sealed record Story(
    StoryKind Kind,
    int Id,
    string File,
    Episode[] Episodes,
    string Name = "",
    int Part = 0,
    [Asset("Sprites/Banner/L/m_event_{0}.png")] int Banner = 0
)
{
    const int FirstSidePart = 1000;

    /// <summary>The chapter's number as text. A side story has none.</summary>
    public string Number =>
        IsSideStory ? "サイドストーリー"
        : Id == 0 ? "序章"
        : $"第{Id}章";

    public bool IsSideStory => Part >= FirstSidePart;
}

/// <summary>All stories, from <c>content/World/Stories</c>.</summary>
public static class StoryTable
{
    static readonly IReadOnlyDictionary<int, Story> stories = Tables.ReadRows("World/Stories", (Story story) => story.Id);

    public static IEnumerable<Story> All => stories.Values.OrderBy(story => story.Id);

    public static IEnumerable<Story> Of(StoryKind kind) => All.Where(story => story.Kind == kind);

    public static Story? Find(int id) => stories.GetValueOrDefault(id);
}
