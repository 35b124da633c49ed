namespace VEM.ContentBuilding.Raids;

/// <summary>The table of <c>Recipes/Raids</c>.</summary>
sealed record RaidBook(RaidBook.Boss[] Bosses, RaidBook.Picture[] Pictures)
{
    /// <summary>An enemy with the colours that drawings name as <c>{light}</c>, <c>{tint}</c> and <c>{deep}</c>.</summary>
    public sealed record Boss(int Id, string Light, string Tint, string Deep)
    {
        public string Dye(string svg) => svg.Replace("{light}", Light).Replace("{tint}", Tint).Replace("{deep}", Deep);
    }

    /// <param name="Key">Below <c>Sprites</c>; <c>{id}</c> is the boss's.</param>
    /// <param name="Ground">The drawing behind the boss, which gives the size.</param>
    /// <param name="Boss">Without it, every boss gets the picture.</param>
    /// <param name="X">With <paramref name="Y"/>, where its feet are.</param>
    /// <param name="Zoom">0 leaves the boss out.</param>
    /// <param name="Cover">The drawing before it.</param>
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
