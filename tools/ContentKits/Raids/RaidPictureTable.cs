namespace VEM.ContentBuilding.Raids;

/// <summary>The table of <c>Recipes/Raids</c>.</summary>
sealed record RaidPictureTable(RaidPictureTable.Boss[] Bosses, RaidPictureTable.Picture[] Pictures)
{
    /// <summary>An enemy with the colours that drawings name as <c>{light}</c>, <c>{tint}</c> and <c>{deep}</c>.</summary>
    public sealed record Boss(int Id, string Light, string Tint, string Deep)
    {
        public string Colorize(string svg) => svg.Replace("{light}", Light).Replace("{tint}", Tint).Replace("{deep}", Deep);
    }

    /// <param name="Key">The path below <c>Sprites</c>, in which <c>{id}</c> stands for the boss's id.</param>
    /// <param name="Ground">The drawing behind the boss. It determines the picture's size.</param>
    /// <param name="Boss">The only boss that gets this picture; null for all of them.</param>
    /// <param name="X">With <paramref name="Y"/>, the position of its feet.</param>
    /// <param name="Zoom">0 leaves the boss out.</param>
    /// <param name="Cover">The drawing in front of the boss.</param>
    public sealed record Picture(
        string Key,
        string Ground,
        int? Boss = null,
        float X = 0,
        float Y = 0,
        float Zoom = 0,
        string? Cover = null
    );
}
