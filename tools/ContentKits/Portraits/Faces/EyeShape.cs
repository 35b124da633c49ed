namespace VEM.ContentBuilding.Portraits;

/// <summary>The edges of the lids, in fractions of an eye's width and height. This is what tells a temper from afar.</summary>
/// <param name="Upper">The heights of the upper lid at <see cref="Across"/>, from the inner corner to the outer one.</param>
/// <param name="Lower">Those of the lower lid at <see cref="Back"/>, from the outer side to the inner one.</param>
/// <param name="Wing">How far the lashes reach beyond the outer corner, before <see cref="EyePainter"/> raises a woman's and shortens a man's.</param>
sealed record Lids(float[] Upper, float[] Lower, SKPoint Wing)
{
    public static readonly float[] Across = [-1, -0.84f, -0.36f, 0.24f, 0.76f, 1],
        Back = [0.74f, 0.08f, -0.6f];

    /// <summary>Both lids are wide open: lively and young.</summary>
    public static readonly Lids Round = new([0.02f, -0.22f, -0.42f, -0.45f, -0.33f, -0.02f], [0.29f, 0.44f, 0.37f], new(8.5f, -4));

    /// <summary>The outer corner is high: proud, quick, a cat's.</summary>
    public static readonly Lids Rising = new([0.05f, -0.18f, -0.38f, -0.45f, -0.38f, -0.1f], [0.22f, 0.42f, 0.38f], new(9, -5.5f));

    /// <summary>The outer corner hangs: gentle, sleepy.</summary>
    public static readonly Lids Hanging = new([-0.02f, -0.27f, -0.44f, -0.44f, -0.28f, 0.05f], [0.34f, 0.45f, 0.35f], new(8.5f, 0.5f));

    /// <summary>The upper lid sinks over the outer half of the eye: about to fall asleep.</summary>
    public static readonly Lids Heavy = new([-0.04f, -0.31f, -0.46f, -0.41f, -0.2f, 0.1f], [0.36f, 0.45f, 0.35f], new(8, 2));

    /// <summary>A calm almond.</summary>
    public static readonly Lids Long = new([0.02f, -0.21f, -0.39f, -0.44f, -0.35f, -0.05f], [0.24f, 0.42f, 0.37f], new(9, -3.5f));

    /// <summary>A level upper lid, as if nothing could surprise her.</summary>
    public static readonly Lids Level = new([0.01f, -0.23f, -0.38f, -0.41f, -0.34f, -0.03f], [0.25f, 0.42f, 0.37f], new(8, -2));

    /// <summary>The lower lid is raised, as in a smile that never quite ends.</summary>
    public static readonly Lids Smiling = new([0.05f, -0.19f, -0.42f, -0.46f, -0.34f, 0.02f], [0.27f, 0.37f, 0.34f], new(9, -3));
}

/// <summary>The shape of an eye, in units of the figure. <see cref="FaceArtist"/> makes those of girls and women a little smaller.</summary>
/// <param name="Width">Half the distance between the corners.</param>
/// <param name="Lift">How much the outer ends of the brow and of the closed eye rise. They droop if this is negative.</param>
/// <param name="Lash">How thick the upper lashes are.</param>
/// <param name="Hairs">How many single lashes stand off. None: the eye of a boy or a man.</param>
/// <param name="Lid">How much of the eye the upper lid covers.</param>
/// <param name="Lights">How many lights the eye mirrors: three in a child's, which shine, and a single one in a cool gaze.</param>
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
    int Lights = 2,
    bool IsSlit = false
)
{
    public static EyeShape Of(string word) =>
        word switch
        {
            "round" => new(Lids.Round, 28, 57, 0, 21.5f, 30, 1.05f, Lights: 3),
            "sparkling" => new(Lids.Round, 27.5f, 57.5f, 1, 23, 30.5f, 1.1f, 3, 0.07f, Lights: 3),
            "bright" => new(Lids.Smiling, 29, 58.5f, 1, 22.5f, 29, 1.05f, 2, 0.07f),
            "innocent" => new(Lids.Round, 25.5f, 56.5f, -2, 21.5f, 29.5f, 0.9f, 1, 0.08f, Lights: 3),
            "gentle" => new(Lids.Hanging, 28, 51, -4, 22, 28, 0.95f, Lid: 0.15f),
            "droopy" => new(Lids.Hanging, 29, 56, -7, 22.5f, 29.5f, 1, Lid: 0.1f),
            "sleepy" => new(Lids.Heavy, 28.5f, 54, -5, 22, 29.5f, 1.05f, Lid: 0.36f),
            "tender" => new(Lids.Smiling, 29.5f, 49, -3, 22.5f, 26.5f, 1.15f, 3),
            "cat" => new(Lids.Rising, 29, 56, 7, 21, 29, 1.1f, IsSlit: true),
            "dragon" => new(Lids.Rising, 29.5f, 52, 8, 22, 27.5f, 1.2f, IsSlit: true),
            "proud" => new(Lids.Rising, 30, 51, 7, 23, 28, 1.3f, 3, 0.16f),
            "sharp" => new(Lids.Rising, 29.5f, 45, 6, 22, 26.5f, 1.2f, 1, 0.2f, Lights: 1),
            "confident" => new(Lids.Long, 29, 52, 5, 22.5f, 28.5f, 1.15f, Lid: 0.12f),
            "firm" => new(Lids.Long, 29, 48, 3, 22.2f, 27, 1.05f, 1, 0.14f),
            "alluring" => new(Lids.Long, 31, 47, 6, 23, 27, 1.3f, 3, 0.23f),
            "cool" => new(Lids.Level, 29, 48, 2, 22.5f, 27.5f, 1.1f, 1, 0.17f, Lights: 1),
            "boy_bold" => new(Lids.Long, 26.5f, 40.5f, 4, 16.8f, 21.8f, 0.9f, 0, 0.05f),
            "boy_calm" => new(Lids.Smiling, 26.5f, 37, 0, 16.5f, 21, 1, 0, 0.09f),
            "lad_bright" => new(Lids.Round, 26.5f, 48, 2, 18.2f, 25, 1.05f, 0),
            "man_kind" => new(Lids.Hanging, 21, 25, -4, 11.8f, 14.5f, 0.8f, 0, 0.06f),
            "man_stern" => new(Lids.Rising, 27.5f, 31, 6, 14.4f, 18, 1.3f, 0, 0.14f, Lights: 1),
            _ => throw new InvalidDataException($"No eyes are called '{word}'."),
        };
}
