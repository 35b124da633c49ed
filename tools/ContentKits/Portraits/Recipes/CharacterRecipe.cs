namespace VEM.ContentBuilding.Portraits;

/// <summary>A character of <c>content/Recipes/Characters</c>: who she is, and everything that is needed to draw her.</summary>
/// <remarks>Shapes are named by words, such as "twin_tails" for the hair behind the head. Each kit draws them in its own way.</remarks>
public sealed record CharacterRecipe
{
    public required int Id { get; init; }
    public required string Name { get; init; }

    /// <summary>The name in Latin letters, for logs and previews.</summary>
    public required string Romaji { get; init; }

    public required string Nickname { get; init; }

    /// <summary>Fire 1, water 2, thunder 3, light 4, dark 5.</summary>
    public required int Attribute { get; init; }

    /// <summary>"attacker", "speed", "defence", "support" or "heal".</summary>
    public required string Role { get; init; }

    /// <summary>"magic", "slash" or "blow".</summary>
    public required string Attack { get; init; }

    public required string Personality { get; init; }

    /// <summary>"petite", "lad", "girl", "tall_girl", "boy", "man" or "giant".</summary>
    public required string Build { get; init; }

    /// <summary>"pale", "fair" or "tan".</summary>
    public required string Skin { get; init; }

    /// <summary>
    /// What the free arm does unless she carries something in both hands, and how she stands. Lowered: "down", "hip", "proud". Raised: "wave",
    /// "peace", "point", "brim", "cheek", "muse", "scarf", "hail", "nape", "paws". In front of the body: "chest", "crossed", "fist", "strap",
    /// "clasped", "sleeves", "book", "present".
    /// </summary>
    public required string Pose { get; init; }

    /// <summary>"left" or "right": the side to which the figure turns a little.</summary>
    public string Facing { get; init; } = "right";

    public required HairRecipe Hair { get; init; }
    public required FaceRecipe Face { get; init; }
    public required DressRecipe Dress { get; init; }

    /// <summary>What she wears besides her dress: words of the class Accessories.</summary>
    public IReadOnlyList<string> Accessories { get; init; } = [];

    /// <summary>What she fights with: a word of the class Weapons.</summary>
    public required string Weapon { get; init; }

    /// <summary>What she holds while no weapon is shown: a word of the class Keepsakes; null for nothing.</summary>
    public string? Carries { get; init; }

    /// <summary>What changes in the second, evolved form.</summary>
    public required EvolvedRecipe Evolved { get; init; }

    /// <summary>The same character in the second, evolved form.</summary>
    public CharacterRecipe Evolve() =>
        this with
        {
            Accessories = Evolved.Accessories,
            Dress = Dress with
            {
                Cape = Evolved.Cape ?? Dress.Cape,
                Main = Evolved.Main ?? Dress.Main,
                Second = Evolved.Second ?? Dress.Second,
                Legs = Evolved.Legs ?? Dress.Legs,
                Rich = true,
            },
        };
}

/// <summary>Colours are the middle tones. Light and shade are derived from them.</summary>
public sealed record HairRecipe
{
    public required string Back { get; init; }
    public required string Front { get; init; }
    public required string Sides { get; init; }

    /// <summary>"ahoge", the single lock that always stands up, and "star_pins".</summary>
    public IReadOnlyList<string> Extras { get; init; } = [];
    public required string Color { get; init; }

    /// <summary>The colour of the hair's ends.</summary>
    public required string Tips { get; init; }
}

public sealed record FaceRecipe
{
    /// <summary>
    /// Childlike: "round", "sparkling", "innocent". Lively: "bright", "confident". Gentle: "gentle", "droopy", "tender", "sleepy". Proud:
    /// "proud", "cat", "dragon", "alluring". Calm: "firm", "cool", "sharp". Boys and men: "lad_bright", "boy_bold", "boy_calm", "man_kind",
    /// "man_stern".
    /// </summary>
    public required string Eyes { get; init; }
    public required string EyeColor { get; init; }

    /// <summary>The mouth at rest. Closed: "soft", "dreamy", "calm", "level", "wry", "smug", "beam", "cat". Open: "sweet", "open", "grin", "fang".</summary>
    public required string Smile { get; init; }

    /// <summary>"round", "soft", "heart", "keen", "oval" or "long", and "slim" for a boy; null for what is usual for her build.</summary>
    public string? Head { get; init; }

    /// <summary>
    /// How she holds her head: "easy" as her pose does, "frank", "proud", "cool", "shy", "fierce", "curious", "gentle" or "dreamy".
    /// </summary>
    public string Bearing { get; init; } = "easy";

    /// <summary>
    /// "soft", "kind", "dreamy", "fine", "thick", "bushy", "short", "round", "straight", "wry", "stern", "keen", "arched" or "drooping".
    /// </summary>
    public string Brows { get; init; } = "soft";

    /// <summary>A mark on the skin: "mole", "freckles", "whiskers", "scales", "plaster", "beard" or "scar"; null for none.</summary>
    public string? Mark { get; init; }
}

public sealed record DressRecipe
{
    public required string Top { get; init; }
    public required string Sleeves { get; init; }
    public required string Collar { get; init; }
    public required string Skirt { get; init; }
    public required string Legs { get; init; }
    public required string Cape { get; init; }
    public required string Belt { get; init; }
    public required string Main { get; init; }
    public required string Second { get; init; }
    public required string Accent { get; init; }
    public required string Metal { get; init; }
    public required string Gem { get; init; }

    /// <summary>The sign that is repeated on brooches and trims, such as "star".</summary>
    public required string Motif { get; init; }

    /// <summary>Whether the dress has the second form's extra trims. Set by <see cref="CharacterRecipe.Evolve"/>.</summary>
    public bool Rich { get; init; }
}

public sealed record EvolvedRecipe
{
    public IReadOnlyList<string> Accessories { get; init; } = [];
    public string? Cape { get; init; }
    public string? Main { get; init; }
    public string? Second { get; init; }
    public string? Legs { get; init; }
}
