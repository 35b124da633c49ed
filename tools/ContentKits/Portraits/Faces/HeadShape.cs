namespace VEM.ContentBuilding.Portraits;

/// <summary>The form of a head: the line of cheek and jaw, and where eyes, nose and mouth sit on it.</summary>
/// <param name="Half">The right half of the face's outline, from the top to the chin.</param>
/// <param name="EyeX">Half the distance between the eyes' middles.</param>
sealed record HeadShape(string Half, float EyeX, float EyeY, float Nose, float Mouth, float MouthSize = 1)
{
    public static HeadShape Of(CharacterRecipe who) =>
        (who.Face.Head ?? Usual(who)) switch
        {
            // A child's: full cheeks, everything low, a short chin.
            "round" => new("0,40 50,48 77,100 81,138 81.5,170 79,196 68,220 46,238 20,247.5 0,249.5", 42.5f, 172, 205, 219.5f, 0.95f),
            // A girl's: soft cheeks above a small chin.
            "soft" => new("0,40 50,48 76,100 79.5,138 78.5,170 74,197 61,221 39,241 17,251.5 0,254", 41.5f, 166, 203, 220.5f),
            // Slim and clear-cut: straight cheeks that meet in a narrow chin.
            "keen" => new("0,40 50,48 75,100 78.5,138 77,168 71.5,196 57,221 35.5,242.5 15,254 0,256.5", 41, 163, 203, 221.5f, 0.95f),
            // A grown woman's: narrower, with a longer cheek.
            "long" => new("0,40 50,48 73,100 76.5,138 75.5,168 70,197 57.5,223 36,246 15.5,257.5 0,260.5", 40, 161, 204, 223),
            "lad" => new("0,40 50,48 77,100 80,138 80,170 77,198 65,222 43,241 20,251 0,253.5", 42, 169, 205, 221),
            "boy" => new("0,40 50,48 74,100 77,138 75,170 70,198 59,224 40,246 20,257.5 0,260", 40, 164, 207, 225.5f),
            "man" => new("0,40 50,48 73,100 75.5,138 72,172 66,203 55,229 38,249.5 20,261.5 0,264", 38.5f, 165, 210, 230),
            "giant" => new("0,40 50,48 77,100 81,140 81,178 77,214 61,243 34,261 14,267 0,268", 40.5f, 168, 210, 233),
            string word => throw new InvalidDataException($"No head is called '{word}'."),
        };

    static string Usual(CharacterRecipe who) =>
        who.Build switch
        {
            "petite" => "round",
            "tall_girl" => who.Face.Eyes is "droopy" ? "soft" : "long",
            "girl" => who.Face.Eyes is "sharp" or "proud" or "firm" or "dragon" ? "keen" : "soft",
            string build => build,
        };

    /// <summary>The outline of the face when the head is turned: the far cheek shows its hollow and its bone, the near one the jaw.</summary>
    public string Outline(float look)
    {
        Curve.Knot[] half = [.. Curve.Read(Half)];
        IEnumerable<string> right = half.Select(knot => Text(Turned(knot.At, look))),
            left = half.Reverse().Where(knot => knot.At.X != 0).Select(knot => Text(Mirror(Turned(knot.At, -look))));
        return string.Join(' ', right.Concat(left));
    }

    static string Text(SKPoint p) => $"{p.X},{p.Y}";

    static SKPoint Mirror(SKPoint p) => new(-p.X, p.Y);

    SKPoint Turned(SKPoint p, float look)
    {
        float At(float y, float reach) => MathF.Exp(-(p.Y - y) * (p.Y - y) / (reach * reach)) * MathF.Min(1, p.X / 30);
        float x =
            look > 0
                ? p.X + look * (-3.5f * At(EyeY - 8, 22) + 2 * At(EyeY + 30, 16) - 4 * At(EyeY + 72, 16))
                : p.X - look * (7 * At(EyeY + 5, 45) + 3 * At(EyeY + 56, 22));
        return new SKPoint(x, p.Y);
    }
}
