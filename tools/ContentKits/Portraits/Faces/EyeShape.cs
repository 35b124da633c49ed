namespace VEM.ContentBuilding.Portraits;

/// <summary>The edges of the lids, in fractions of an eye's width and height. This is what tells a temper from afar.</summary>
/// <param name="Upper">The heights of the upper lid at <see cref="Across"/>, from the inner corner to the outer one.</param>
/// <param name="Lower">Those of the lower lid at <see cref="Back"/>, from the outer side to the inner one.</param>
/// <param name="Wing">Where the lashes end beyond the outer corner.</param>
sealed record Lids(float[] Upper, float[] Lower, SKPoint Wing)
{
    public static readonly float[] Across = [-1, -0.84f, -0.36f, 0.24f, 0.76f, 1],
        Back = [0.74f, 0.08f, -0.6f];

    /// <summary>Wide open and tall: lively and young.</summary>
    public static readonly Lids Round = new([0.02f, -0.22f, -0.42f, -0.45f, -0.33f, -0.02f], [0.29f, 0.44f, 0.37f], new(8.5f, -4));

    /// <summary>The outer corner is high: proud, quick, a cat's.</summary>
    public static readonly Lids Rising = new([0.05f, -0.18f, -0.38f, -0.45f, -0.38f, -0.1f], [0.22f, 0.42f, 0.38f], new(9, -5.5f));

    /// <summary>The outer corner hangs: gentle, sleepy.</summary>
    public static readonly Lids Hanging = new([-0.02f, -0.27f, -0.44f, -0.44f, -0.28f, 0.05f], [0.34f, 0.45f, 0.35f], new(8.5f, 0.5f));

    /// <summary>A lid that is too heavy to stay up, but still an arch: a straight one would look bored.</summary>
    public static readonly Lids Sleepy = new([0.03f, -0.14f, -0.25f, -0.23f, -0.07f, 0.15f], [0.36f, 0.45f, 0.36f], new(8, 2.5f));

    /// <summary>A calm almond.</summary>
    public static readonly Lids Long = new([0.02f, -0.21f, -0.39f, -0.44f, -0.35f, -0.05f], [0.24f, 0.42f, 0.37f], new(9, -3.5f));

    /// <summary>A level upper lid, as if nothing could surprise her.</summary>
    public static readonly Lids Level = new([0.01f, -0.23f, -0.38f, -0.41f, -0.34f, -0.03f], [0.25f, 0.42f, 0.37f], new(8, -2));

    /// <summary>The lower lid is raised, as in a smile that never quite ends.</summary>
    public static readonly Lids Smiling = new([0.05f, -0.19f, -0.42f, -0.46f, -0.34f, 0.02f], [0.27f, 0.37f, 0.34f], new(9, -3));
}

/// <summary>The shape of an open eye, in units of the figure.</summary>
/// <param name="Width">Half the distance between the corners.</param>
/// <param name="Lift">How much higher the outer corner is. It droops if this is negative.</param>
/// <param name="Lash">How thick the upper lashes are.</param>
/// <param name="Hairs">How many single lashes stand off. None: the eye of a boy or a man.</param>
/// <param name="Lid">How much of the eye the upper lid covers at rest.</param>
/// <param name="IsSlit">Whether the pupil is a slit, like an animal's.</param>
sealed record EyeShape(
    Lids Cut,
    float Width,
    float Height,
    float Lift,
    float IrisWidth,
    float IrisHeight,
    float Lash = 1,
    int Hairs = 2,
    float Lid = 0.09f,
    bool IsSlit = false
)
{
    public static EyeShape Of(string word) =>
        word switch
        {
            "round" => new(Lids.Round, 28, 57, 0, 23, 30, 1.05f, Lid: 0.14f),
            "sparkling" => new(Lids.Round, 28, 58.5f, 1, 24, 31, 1.1f, 3, 0.12f),
            "bright" => new(Lids.Smiling, 29, 57, 1, 23.5f, 29, 1.05f, 2, 0.13f),
            "innocent" => new(Lids.Round, 26, 56.5f, -2, 22.5f, 30, 0.9f, 1, 0.13f),
            "gentle" => new(Lids.Hanging, 28, 53, -4, 23.5f, 28.5f, 0.95f, Lid: 0.17f),
            "droopy" => new(Lids.Hanging, 28.5f, 56, -7, 23.5f, 29.5f, 1, Lid: 0.16f),
            "sleepy" => new(Lids.Sleepy, 28.5f, 54, -7, 23.5f, 29, 1.1f, Lid: 0.06f),
            "tender" => new(Lids.Smiling, 29, 51, -3, 24, 27.5f, 1.05f, 3, 0.14f),
            "cat" => new(Lids.Rising, 28.5f, 56, 7, 22.5f, 29, 1.1f, Lid: 0.13f, IsSlit: true),
            "dragon" => new(Lids.Rising, 29, 52, 8, 23, 27.5f, 1.2f, Lid: 0.14f, IsSlit: true),
            "proud" => new(Lids.Rising, 29.5f, 52, 7, 24, 28, 1.25f, 3, 0.17f),
            "sharp" => new(Lids.Rising, 29, 49, 6, 23.5f, 27.5f, 1.2f, 2, 0.16f),
            "confident" => new(Lids.Long, 28.5f, 53, 5, 23.5f, 29, 1.15f, Lid: 0.16f),
            "firm" => new(Lids.Long, 28.5f, 54, 1, 24, 29.5f, 1, 2, 0.12f),
            "alluring" => new(Lids.Long, 30, 49, 6, 24, 27.5f, 1.3f, 3, 0.18f),
            "cool" => new(Lids.Level, 28.5f, 49, 2, 23.5f, 27.5f, 1.1f, 1, 0.14f),
            "boy_bold" => new(Lids.Long, 26.5f, 40, 4, 17.5f, 22.5f, 1.1f, 0, 0.1f),
            "boy_calm" => new(Lids.Level, 26, 39, 2, 17.5f, 22.5f, 1, 0, 0.1f),
            "lad_bright" => new(Lids.Round, 26.5f, 48, 2, 19.5f, 25, 1.05f, 0, 0.13f),
            "man_kind" => new(Lids.Hanging, 23.5f, 30, -4, 14.5f, 17.5f, 0.85f, 0, 0.08f),
            "man_stern" => new(Lids.Rising, 27.5f, 31, 6, 14.4f, 18, 1.3f, 0, 0.14f),
            _ => throw new InvalidDataException($"No eyes are called '{word}'."),
        };
}
