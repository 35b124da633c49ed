namespace VEM.Server;

/// <summary>What <c>content/World/Home.json</c> says.</summary>
sealed record HomeTable(
    Dictionary<int, string> Scenery,
    string Music,
    Dictionary<int, int> Places,
    int Reporter,
    Dictionary<int, int> Stories,
    HomeLine[] Greetings,
    HomeLine[] Touches
)
{
    public static HomeTable Values { get; } = Tables.Read<HomeTable>("World/Home");

    public string SceneryAt(DateTimeOffset now) => Scenery.Where(each => each.Key <= now.Hour).MaxBy(each => each.Key).Value;
}

/// <summary>Something that a character says on the home screen.</summary>
/// <param name="Line">The voice's number.</param>
/// <param name="Love">The love level from which it is said.</param>
sealed record HomeLine(int Line, int Face, int Love = 1);
