namespace VEM.ContentBuilding.Posters;

/// <summary>What stands before a gacha's scenery.</summary>
/// <param name="Logo">What fills the places in braces of <c>Logo.svg</c>.</param>
/// <param name="Cast">The farthest first.</param>
sealed record Poster(string Name, Dictionary<string, string> Logo, Poster.Actor[] Cast)
{
    /// <summary>A moment of a character's cut-in.</summary>
    /// <param name="X">With <paramref name="Y"/>, where the cut-in's middle lies, from the upper left.</param>
    /// <param name="Animation">Of her "bc" skeleton.</param>
    public sealed record Actor(int Who, float X, float Y, float Zoom, string Animation = "cut_2", float Time = 0.5f);
}
