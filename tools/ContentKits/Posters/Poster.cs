namespace VEM.ContentBuilding.Posters;

/// <summary>The logo and the characters in front of a gacha's scenery.</summary>
/// <param name="Logo">The values of the placeholders in <c>Logo.svg</c>.</param>
/// <param name="Cast">From back to front.</param>
sealed record Poster(string Name, Dictionary<string, string> Logo, Poster.Actor[] Cast)
{
    /// <summary>A character at one moment of her cut-in.</summary>
    /// <param name="X">With <paramref name="Y"/>, the position of the cut-in's middle, from the upper left.</param>
    /// <param name="Animation">The animation of her "bc" skeleton.</param>
    public sealed record Actor(int Who, float X, float Y, float Zoom, string Animation = "cut_2", float Time = 0.5f);
}
