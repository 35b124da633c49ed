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
            "round" => new("0,40 50,48 77,100 81,138 82,168 80.5,191 72,213 54,231 30,241.5 12,247.3 0,248.5", 43.5f, 172, 204, 219.5f),
            // A girl's: soft cheeks above a small chin.
            "soft" => new("0,40 50,48 76,100 79.5,138 79.5,166 77,190 67,212 49,231 27,242.5 11,249.8 0,251.5", 42.5f, 169, 203.5f, 220.5f),
            // Wide above and small below: a sprite's.
            "heart" => new(
                "0,40 50,48 77,100 81.5,138 81,166 76.5,188 64,210 45.5,228 24.5,240 10,247.8 0,249.5",
                44,
                169,
                203,
                220,
                0.92f
            ),
            // Slim and clear-cut: straight cheeks that meet in a narrow chin.
            "keen" => new("0,40 50,48 75,100 78.5,138 77.5,166 73.5,190 63,212.5 46,231 25.5,243.5 10,251.3 0,253", 42, 166, 203, 221.5f),
            // An egg, without any corner: calm and well-bred.
            "oval" => new("0,40 50,48 74,100 77.5,138 77,166 74,191 64.5,215 49,234.5 29,246 12,253.4 0,255", 41, 166, 204, 222, 0.95f),
            // A grown woman's: narrower, with a longer cheek.
            "long" => new("0,40 50,48 73,100 76.5,138 75.5,168 71.5,195 61.5,218.5 45.5,237 26,248.5 11,255.3 0,257", 41.5f, 165, 205, 224),
            "lad" => new("0,40 50,48 77,100 80,138 80.5,168 78.5,193 69,215 52,233 32,244.5 14,249.5 0,250.5", 42.5f, 170, 205, 221.5f),
            "boy" => new("0,40 50,48 74,100 77,138 75.5,170 72.5,197 64,220 49,238.5 30,251 14,257 0,258", 41, 169, 207, 226),
            // A young man's who reads more than he fights.
            "slim" => new(
                "0,40 50,48 73,100 76,138 74,170 70,196 60.5,219.5 45.5,238 27.5,250 11.5,256.3 0,257.5",
                40.5f,
                168,
                208,
                227,
                0.92f
            ),
            "man" => new("0,40 50,48 73,100 75.5,138 72.5,172 69,203 59.5,228 44.5,247 29,259 14.5,264 0,264.5", 40, 168, 211, 232),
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
                : -look * (3 * At(EyeY + 10, 40) + 5 * At(EyeY + 54, 22));
        return new SKPoint(
            side * (p.X + wider) + stance.Look * Stance.Slide * MathF.Pow(front, 0.85f),
            p.Y - (stance.Rise * 6 * front + MathF.Max(0, -look) * 6 * front * (1 - front)) * Math.Clamp((p.Y - 140) / 60, 0, 1)
        );
    }
}
