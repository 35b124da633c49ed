namespace VEM.Server;

/// <summary>What <c>content/World/Home.json</c> says.</summary>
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

/// <summary>Something that a character says on the home screen.</summary>
/// <param name="Line">The voice's number.</param>
/// <param name="Love">The love level from which it is said.</param>
/// <param name="Name">By which the picture book lists it, and the love level announces it.</param>
/// <param name="Priority">Of the lines that a tap brings, those with the highest come first, once each.</param>
sealed record HomeLine(int Line, int Face, string Name, int Love = 0, int Priority = 1);
