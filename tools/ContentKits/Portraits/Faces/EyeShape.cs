namespace VEM.ContentBuilding.Portraits;

/// <summary>The shape of an open eye, in units of the figure.</summary>
/// <param name="Width">Half the distance between the corners.</param>
/// <param name="Lift">How much higher the outer corner is. It droops if this is negative.</param>
/// <param name="Peak">Where the upper lid is highest, from -1 (inner corner) to 1 (outer corner).</param>
/// <param name="Lid">How much of the eye the upper lid covers at rest.</param>
/// <param name="IsSlit">Whether the pupil is a slit, like an animal's.</param>
sealed record EyeShape(
    float Width,
    float Height,
    float Lift,
    float Peak,
    float IrisWidth,
    float IrisHeight,
    float Lash = 1,
    int Hairs = 2,
    float Lid = 0.13f,
    bool IsSlit = false
)
{
    public static EyeShape Of(string word) =>
        word switch
        {
            "round" => new(25, 52, 0, -0.05f, 20f, 26.5f, 1.1f),
            "gentle" => new(26, 45, -4, -0.1f, 19.6f, 24.8f, 1f, Lid: 0.17f),
            "cat" => new(26, 49, 7, -0.25f, 19f, 25.4f, 1.15f, IsSlit: true),
            "firm" => new(27, 43, 3, 0.0f, 18.6f, 24f, 1.15f, Lid: 0.16f),
            "alluring" => new(28, 41, 6, 0.15f, 18.2f, 23.4f, 1.4f, 3, 0.2f),
            "sparkling" => new(26, 55, 1, 0f, 21.6f, 28.1f, 1.2f, 3, 0.1f),
            "droopy" => new(25, 48, -7, -0.2f, 20.5f, 25.9f, 1f, Lid: 0.15f),
            "sharp" => new(28, 39, 7, 0.1f, 18f, 23f, 1.25f, 1, 0.16f),
            "proud" => new(27, 45, 7, 0.1f, 18.6f, 24.3f, 1.35f, 3, 0.15f),
            "confident" => new(27, 43, 5, 0.05f, 18.6f, 24f, 1.25f),
            "sleepy" => new(26, 46, -5, 0f, 20f, 25.9f, 1.2f, Lid: 0.3f),
            "dragon" => new(27, 45, 7, -0.1f, 18.8f, 24.8f, 1.3f, IsSlit: true),
            "boy_bold" => new(25, 38, 4, 0.1f, 16.4f, 21.4f, 1.2f, 0),
            "boy_calm" => new(24, 36, 1, 0.1f, 16f, 20.6f, 1f, 1, 0.16f),
            "lad_bright" => new(25, 48, 2, 0f, 19.4f, 25.4f, 1.15f, 0, 0.1f),
            "man_kind" => new(20, 27, -4, -0.1f, 13.6f, 16.6f, 0.8f, 0, 0.24f),
            "man_stern" => new(26, 33, 4, 0.2f, 15f, 19f, 1.2f, 0, 0.18f),
            _ => throw new InvalidDataException($"No eyes are called '{word}'."),
        };
}
