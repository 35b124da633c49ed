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
    public static readonly Lids Round = new([0.02f, -0.25f, -0.455f, -0.48f, -0.35f, -0.03f], [0.33f, 0.44f, 0.4f], new(6, -5));

    /// <summary>The outer corner is high: proud, quick, a cat's.</summary>
    public static readonly Lids Rising = new([0.12f, -0.1f, -0.38f, -0.49f, -0.44f, -0.2f], [0.2f, 0.42f, 0.43f], new(9, -8));

    /// <summary>The outer corner hangs: gentle, sleepy.</summary>
    public static readonly Lids Hanging = new([0, -0.28f, -0.48f, -0.46f, -0.25f, 0.1f], [0.41f, 0.45f, 0.37f], new(6.5f, 1));

    /// <summary>A calm almond.</summary>
    public static readonly Lids Long = new([0.1f, -0.17f, -0.43f, -0.49f, -0.39f, -0.1f], [0.26f, 0.42f, 0.4f], new(8, -4));

    /// <summary>A level upper lid, as if nothing could surprise her.</summary>
    public static readonly Lids Level = new([0.05f, -0.25f, -0.41f, -0.43f, -0.37f, -0.05f], [0.3f, 0.43f, 0.4f], new(7, -2));
}

/// <summary>The shape of an open eye, in units of the figure.</summary>
/// <param name="Width">Half the distance between the corners.</param>
/// <param name="Lift">How much higher the outer corner is. It droops if this is negative.</param>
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
    float Lid = 0.06f,
    bool IsSlit = false
)
{
    public static EyeShape Of(string word) =>
        word switch
        {
            "round" => new(Lids.Round, 25, 53, 0, 20.4f, 29.5f, 1.05f),
            "gentle" => new(Lids.Hanging, 25.5f, 48, -4, 19, 26, 0.95f),
            "cat" => new(Lids.Rising, 25.5f, 50, 7, 18.8f, 27, 1.1f, IsSlit: true),
            "firm" => new(Lids.Long, 25.5f, 45, 3, 18.8f, 25.5f, 1.1f),
            "alluring" => new(Lids.Long, 27, 43, 6, 18.8f, 25, 1.35f, 3, 0.1f),
            "sparkling" => new(Lids.Round, 26, 57, 1, 21.6f, 31.5f, 1.15f, 3),
            "droopy" => new(Lids.Hanging, 26, 52, -7, 20, 28, 1),
            "sharp" => new(Lids.Rising, 26.5f, 42, 7, 18.4f, 24.5f, 1.15f, 1, 0.04f),
            "proud" => new(Lids.Rising, 26.5f, 47, 7, 19.2f, 26.5f, 1.3f, 3),
            "confident" => new(Lids.Long, 26, 48, 5, 19.4f, 27, 1.2f),
            "sleepy" => new(Lids.Hanging, 25.5f, 50, -5, 19.4f, 27, 1.15f, Lid: 0.2f),
            "dragon" => new(Lids.Rising, 26, 48, 7, 18.6f, 26, 1.2f, IsSlit: true),
            "boy_bold" => new(Lids.Long, 25, 35, 4, 14.2f, 19.5f, 1.1f, 0),
            "boy_calm" => new(Lids.Level, 24.5f, 32, 1, 13.6f, 18.5f, 0.95f, 0),
            "lad_bright" => new(Lids.Round, 25.5f, 47, 2, 17.2f, 25, 1.05f, 0),
            "man_kind" => new(Lids.Hanging, 20, 24, -4, 11.4f, 14.5f, 0.8f, 0, 0.06f),
            "man_stern" => new(Lids.Level, 26, 30, 4, 13.4f, 17.5f, 1.05f, 0, 0.06f),
            _ => throw new InvalidDataException($"No eyes are called '{word}'."),
        };
}
