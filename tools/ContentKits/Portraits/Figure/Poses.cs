namespace VEM.ContentBuilding.Portraits;

/// <summary>What a character's pose means for her body and her arms.</summary>
/// <param name="Stance">How the mannequin stands when it faces to the right.</param>
/// <param name="Free">How the free arm is held, as <paramref name="Other"/> is the one that takes the weapon: words of the class Arm.</param>
/// <param name="Small">How the small figure holds its free arm.</param>
sealed record Posture(Stance Stance, string Free, string Other, SmallArm Small)
{
    /// <summary>
    /// What the name of the free arm's layer ends with: "_over" in front of the face, "_beside" behind the locks beside it, which fall over the
    /// shoulder, and "_back" behind the body.
    /// </summary>
    public string Layer { get; init; } = "";

    /// <summary>Whether the free arm swings to and fro.</summary>
    public bool Waves { get; init; }
}

/// <summary>The angles of a small figure's arm in degrees, counter-clockwise. At 0 it hangs straight down.</summary>
readonly record struct SmallArm(float Upper, float Fore);

/// <summary>The poses that a recipe can name. A new one needs a row here, and a line in <see cref="Arm.Of"/> if its arm has a new place.</summary>
static class Poses
{
    static readonly SmallArm hanging = new(-18, -8),
        onHip = new(-48, 72),
        onChest = new(-14, 62),
        raised = new(-34, -62);

    static readonly Stance calm = new(1.6f, 1, 33, 0.12f, 3),
        dreamy = new(1.7f, 1.05f, -39, 0.18f, 8, Rise: 0.4f, Knee: -16),
        shy = new(0.9f, 0.7f, 27, 0.09f, 8, Rise: -0.5f, Knee: -18, Depth: 0.08f);

    static readonly Words<Posture> all = new("pose")
    {
        ["down"] = new(calm, "down", "down", hanging),
        ["hip"] = new(new(1.6f, 1.05f, 45, 0.18f, -8, Rise: 0.3f, Knee: -20), "hip", "out", onHip),
        ["proud"] = new(new(0.8f, 0.5f, 36, 0.15f, -8, Rise: 0.5f, Knee: 34, Depth: -0.1f), "hip", "hip", hanging),
        ["wave"] = new(new(1.4f, 0.9f, -26, 0.15f, 8, Knee: -18, Depth: 0.08f), "wave", "hip", hanging) { Waves = true },
        ["peace"] = new(new(1.4f, 0.9f, -39, 0.18f, 8, Knee: -20, Depth: 0.1f), "peace", "hip", hanging) { Layer = "_over" },
        ["point"] = new(new(1.7f, 0.7f, -39, 0.17f, -8, Rise: 0.4f), "point", "hip", hanging) { Layer = "_beside" },
        ["brim"] = new(new(1.7f, 1.05f, -39, 0.19f, -8, Rise: 0.3f, Knee: 46, Depth: -0.08f), "brim", "out", hanging) { Layer = "_over" },
        ["cheek"] = new(dreamy with { Hip = 39 }, "cheek", "support", onChest) { Layer = "_over" },
        ["muse"] = new(dreamy, "muse", "behind", hanging) { Layer = "_over" },
        ["scarf"] = new(new(1.7f, 1.05f, 39, 0.15f, 4, Rise: -0.5f, Knee: -20), "scarf", "down", hanging) { Layer = "_over" },
        ["hail"] = new(new(1.6f, 1.05f, -42, 0.18f, -9, Knee: -16), "hail", "out", raised) { Layer = "_over" },
        ["nape"] = new(new(1.3f, 0.8f, -30, 0.12f, 6, Rise: -0.3f, Knee: 20), "nape", "down", onHip) { Layer = "_back" },
        ["chest"] = new(calm, "chest", "down", onChest),
        ["crossed"] = new(new(0.8f, 1.05f, 30, 0.09f, -4, Knee: 20, Depth: -0.1f), "crossed", "tucked", hanging),
        ["fist"] = new(new(1.7f, 1.1f, -39, 0.15f, 3, Knee: 50), "fist", "clenched", raised),
        ["strap"] = new(new(1.7f, 0.8f, 42, 0.16f, 3, Rise: 0.4f, Knee: 44), "strap", "down", onChest),
        ["clasped"] = new(shy, "clasped", "covered", onChest),
        ["sleeves"] = new(shy, "sleeves", "sleeves", onChest),
        ["paws"] = new(new(1.4f, 0.8f, -42, 0.18f, 8, Rise: -0.5f, Knee: 30, Depth: 0.1f), "beckon", "paws", raised),
        ["book"] = new(new(1, 1, 33, 0.12f, 3, Rise: -0.4f), "book", "down", hanging),
        ["present"] = new(calm with { Hip = -33 }, "present", "chest", hanging),
    };

    public static Posture Of(string word) => all[word];
}
