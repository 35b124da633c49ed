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
            "round" => new("0,40 50,48 77,100 81,138 81.5,162 80.5,184 74.5,205.5 59.5,226 37.5,241.5 15,250 0,251", 41.5f, 173, 205, 220),
            // A girl's: soft cheeks above a small chin.
            "soft" => new(
                "0,40 50,48 76,100 79.5,138 79.5,162 78,184 71.5,206.5 56,227.5 34.5,244 13.5,252.5 0,254",
                42,
                170.5f,
                204.5f,
                221
            ),
            // Wide above and small below: a sprite's.
            "heart" => new(
                "0,40 50,48 77,100 81,138 81.5,162 79,184 71.5,205.5 54,226.5 32.5,242.5 12,251 0,252.5",
                42,
                171,
                204,
                220,
                0.95f
            ),
            // Slim and clear-cut: straight cheeks that meet in a narrow chin.
            "keen" => new(
                "0,40 50,48 75,100 78.5,138 78.5,162 76,184 68.5,206.5 53,228.5 31.5,245.5 12,254.5 0,256",
                40,
                168.5f,
                204,
                220.5f
            ),
            // An egg, without any corner: calm and well-bred.
            "oval" => new(
                "0,40 50,48 74,100 77.5,138 78,162 76,185 70,207.5 55,229.5 34.5,246.5 14,255 0,256.5",
                40.5f,
                168.5f,
                204.5f,
                220.5f
            ),
            // A grown woman's: narrower, with a longer cheek.
            "long" => new(
                "0,40 50,48 73,100 76.5,138 76.5,162 75,185 68,208.5 52.5,231.5 32,248.5 13,257.5 0,259",
                39.5f,
                168,
                205,
                222.5f
            ),
            "lad" => new("0,40 50,48 77,100 80,138 80.5,162 79,184 73,206.5 57.5,227.5 35,244 14,252 0,253.5", 42, 170, 205, 221.5f),
            "boy" => new("0,40 50,48 74,100 77,138 76,165 73,190 65.5,213 50,235 30,251 12,259 0,260.5", 41, 169, 207, 226),
            // A young man's who reads more than he fights.
            "slim" => new(
                "0,40 50,48 73,100 76,138 75.5,165 72.5,189.5 66,212.5 51,235 31,251 12,258.5 0,259.5",
                39.5f,
                169,
                205.5f,
                223.5f
            ),
            "man" => new("0,40 50,48 73,100 75.5,138 73,168 69,194 61,219 44,243 26,259 11,266.5 0,267.5", 40, 168, 211, 231),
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

    /// <summary>The outline of the face when the head is turned, on the finished figure.</summary>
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

    /// <param name="p">A point of the right half. On the other <paramref name="side"/>, it is mirrored.</param>
    SKPoint Turned(SKPoint p, int side, Stance stance)
    {
        float look = stance.Look * side,
            front = MathF.Max(0, 1 - p.X / 80),
            // The skull stays, and the chin turns as one piece, so that it lies below the mouth.
            jaw = Math.Clamp((p.Y - EyeY - 4) / (Mouth + 14 - EyeY), 0, 1);
        return new SKPoint(
            side * (look > 0 ? Far(p, jaw, look) : Near(p, jaw, look)),
            p.Y + front * jaw * (3 * MathF.Abs(look) * jaw - 5 * stance.Rise)
        );
    }

    /// <summary>Beside the far eye the face shows a hollow. The cheek stands out below it, and the jaw gets narrower.</summary>
    float Far(SKPoint p, float jaw, float look)
    {
        float beside = (p.Y - EyeY + 8) / 17,
            hollow = MathF.Exp(-beside * beside) * MathF.Min(1, p.X / 30);
        return p.X + look * (p.X * (0.12f - 0.5f * jaw) - 3 * hollow + Stance.Slide * Curve.Ease(jaw));
    }

    /// <summary>The near jaw runs back to the ear, and so moves less than the chin.</summary>
    static float Near(SKPoint p, float jaw, float look) =>
        p.X + look * (p.X * (0.07f + 0.22f * jaw * jaw) + Stance.Slide * jaw * (1 - MathF.Pow(p.X / 80, 1.7f)));
}
