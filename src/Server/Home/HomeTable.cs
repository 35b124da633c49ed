namespace VEM.Server;

/// <summary>The content of <c>content/World/Home.json</c>.</summary>
sealed record HomeTable(
    [Asset("Sprites/Bg/Home/HighQuality/{0}_c_back.png")] Dictionary<int, string> Scenery,
    [Asset(AssetAttribute.Music)] string Music,
    [KeyOf(typeof(CharacterTable))] Dictionary<int, int> Places,
    [Asset(AssetAttribute.Portrait)] int Reporter,
    HomeLine[] Greetings,
    HomeLine[] Touches
)
{
    public static HomeTable Values { get; } = Tables.Read<HomeTable>("World/Home");
}

/// <summary>A character's line on the home screen.</summary>
/// <param name="Line">The voice's number.</param>
/// <param name="Love">The love level that it requires.</param>
/// <param name="Name">Its name in the picture book and in the love level's popup.</param>
/// <param name="Priority">After a tap, lines with a higher priority are played first, once each.</param>
sealed record HomeLine(int Line, int Face, string Name, int Love = 0, int Priority = 1);
