namespace VEM.ContentBuilding.Portraits;

/// <summary>The build of an open eye, in units of the figure.</summary>
/// <param name="Width">Half the distance between the corners.</param>
/// <param name="Lift">How much higher the outer corner lies; negative: it droops.</param>
/// <param name="Peak">Where the upper lid is highest, from -1 (inner corner) to 1 (outer corner).</param>
sealed record EyeShape(float Width, float Height, float Lift, float Peak, float IrisWidth, float IrisHeight, float Lash = 1, int Hairs = 2)
{
    public static EyeShape Of(string word) =>
        word switch
        {
            "round" => new(25, 52, 0, -0.05f, 19.8f, 26.5f),
            "gentle" => new(26, 46, -3, -0.1f, 19.3f, 24.8f, 0.9f),
            "cat" => new(26, 49, 6, -0.25f, 18.7f, 25.4f),
            "firm" => new(26, 44, 3, 0.0f, 18.2f, 23.8f),
            "alluring" => new(28, 40, 5, 0.15f, 17.7f, 22.7f, 1.2f, 3),
            "sparkling" => new(26, 55, 1, 0f, 21.4f, 28.1f, 1.05f, 3),
            "droopy" => new(25, 48, -6, -0.2f, 20.3f, 25.9f, 0.9f),
            "sharp" => new(27, 40, 6, 0.1f, 17.7f, 22.7f, 1.05f, 1),
            "proud" => new(27, 45, 6, 0.1f, 18.2f, 24.3f, 1.15f, 3),
            "confident" => new(27, 43, 4, 0.05f, 18.2f, 23.8f, 1.1f),
            "sleepy" => new(26, 40, -4, 0f, 19.8f, 25.9f, 1f),
            "dragon" => new(27, 45, 6, -0.1f, 18.2f, 24.8f, 1.1f),
            "boy_bold" => new(25, 38, 4, 0.1f, 15.5f, 21.1f, 1f, 0),
            "boy_calm" => new(24, 35, 1, 0.1f, 15.0f, 20.0f, 0.85f, 1),
            "man_stern" => new(24, 27, 4, 0.2f, 12.8f, 16.7f, 0.9f, 0),
            _ => throw new InvalidDataException($"No eyes are called '{word}'."),
        };
}
