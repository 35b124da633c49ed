namespace VEM.ContentBuilding.Portraits;

enum Eyes
{
    Open,
    Wide,
    Angry,
    Sad,
    Aside,
    Firm,
    Starry,
    Joy,
    Closed,
    Half,
}

/// <summary>One facial expression, shown by the skin of the same name.</summary>
/// <param name="Mouth">The word for the mouth; null for the character's own smile.</param>
/// <param name="BrowInner">How much the brows' inner ends are raised; <paramref name="BrowOuter"/>: their outer ends.</param>
/// <param name="Blush">How red the cheeks are, from 0 to 1.</param>
/// <param name="Extra">"tear" for tears, "flush" for small strokes on the cheeks; null for neither.</param>
sealed record Expression(
    string Skin,
    Eyes Right,
    Eyes Left,
    string? Mouth,
    float BrowInner,
    float BrowOuter,
    float Blush = 0.42f,
    string? Extra = null
)
{
    public static readonly Expression[] All =
    [
        new(Figure.CalmSkin, Eyes.Open, Eyes.Open, null, 0, 0),
        new("face2", Eyes.Joy, Eyes.Joy, "laugh", 4, 5, 0.62f),
        new("face3", Eyes.Wide, Eyes.Wide, "oh", 7, 8, 0.35f),
        new("face4", Eyes.Angry, Eyes.Angry, "pout", -8, 5, 0.5f),
        new("face5", Eyes.Sad, Eyes.Sad, "wobble", 8, -4, 0.35f, "tear"),
        new("face6", Eyes.Aside, Eyes.Aside, "shy", 6, -2, 0.95f, "flush"),
        new("face7", Eyes.Open, Eyes.Joy, "laugh", 3, 4, 0.55f),
        new("face8", Eyes.Firm, Eyes.Firm, "grit", -7, 3, 0.35f),
        new("face9", Eyes.Starry, Eyes.Starry, "laugh", 6, 6, 0.6f),
    ];
}
