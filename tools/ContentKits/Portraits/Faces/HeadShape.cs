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
            "round" => new("0,40 50,48 77,100 81,138 82,170 78,203 54,232 18,246.5 0,248.5", 43.5f, 173, 205, 220),
            // A girl's: soft cheeks above a small chin.
            "soft" => new("0,40 50,48 76,100 79.5,138 79.5,168 74,201 49.5,231 16,249 0,251", 42.5f, 170.5f, 204.5f, 221),
            // Wide above and small below: a sprite's.
            "heart" => new("0,40 50,48 77,100 81.5,138 81,166 72.5,199 45,230 14,247 0,249", 44, 171, 204, 220, 0.95f),
            // Slim and clear-cut: straight cheeks that meet in a narrow chin.
            "keen" => new("0,40 50,48 75,100 78.5,138 77.5,167 70.5,200 46,232 14.5,250 0,252", 42, 167.5f, 204, 221.5f),
            // An egg, without any corner: calm and well-bred.
            "oval" => new("0,40 50,48 74,100 77.5,138 77,167 72,201 50,234 18,252 0,254", 41.5f, 167.5f, 205, 222),
            // A grown woman's: narrower, with a longer cheek.
            "long" => new("0,40 50,48 73,100 76.5,138 75.5,169 69.5,203 46,237 15,254.5 0,256.5", 41.5f, 166.5f, 206, 224),
            "lad" => new("0,40 50,48 77,100 80,138 80.5,168 76,204 53,233 19,248.5 0,250.5", 42.5f, 170, 205, 221.5f),
            "boy" => new("0,40 50,48 74,100 77,138 75.5,172 70,207 48.5,240 18,256 0,258", 41, 169, 207, 226),
            // A young man's who reads more than he fights.
            "slim" => new("0,40 50,48 73,100 76,138 74,170 67.5,205 45,238.5 15.5,255 0,257", 40.5f, 168, 206, 225, 0.95f),
            "man" => new("0,40 50,48 73,100 75.5,138 72.5,174 67,212 45,247 20,261.5 0,264", 40, 168, 211, 231),
            "giant" => new("0,40 50,48 77,100 81,140 81,178 77,214 61,243 34,261 14,267 0,268", 40.5f, 168, 210, 233),
            string word => throw new InvalidDataException($"No head is called '{word}'."),
        };

    static string Usual(CharacterRecipe who) =>
        who.Build switch
        {
            "petite" => "round",
            "tall_girl" => "long",
            "girl" => "soft",
            string build => build,
        };

    /// <summary>
    /// The outline of the face when the head is turned, on the finished figure. The chin turns with the face, and the near jaw stays. The far
    /// side shows the hollow beside the eye and the bone below it.
    /// </summary>
    public SKPath Outline(Stance stance)
    {
        Curve.Knot[] half = [.. Curve.Read(Half)];
        return Curve.Path(
            [
                .. half.Select(knot => knot with { At = Turned(knot.At, 1, stance) }),
                .. half.Reverse().Where(knot => knot.At.X != 0).Select(knot => knot with { At = Turned(knot.At, -1, stance) }),
            ],
            closed: true
        );
    }

    SKPoint Turned(SKPoint p, int side, Stance stance)
    {
        float At(float y, float reach) => MathF.Exp(-(p.Y - y) * (p.Y - y) / (reach * reach)) * MathF.Min(1, p.X / 30);
        float look = stance.Look * side,
            front = MathF.Max(0, 1 - p.X / 80),
            wider = look > 0
                ? look * (6 * At(EyeY, 50) - 3.5f * At(EyeY - 8, 18) + 1.5f * At(EyeY + 24, 16) - 4 * At(EyeY + 64, 20))
                : -look * 3 * At(EyeY + 10, 40);
        return new SKPoint(
            side * (p.X + wider) + stance.Look * Stance.Slide * MathF.Pow(front, 1.3f),
            p.Y - stance.Rise * 6 * front * Math.Clamp((p.Y - 140) / 60, 0, 1)
        );
    }
}
