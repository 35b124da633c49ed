namespace VEM.ContentBuilding.Items;

/// <summary>One banner: part of a scene, with a title on a slanted field in front of it.</summary>
sealed record BannerRecipe
{
    public required string Name { get; init; }

    /// <summary>The folder of a banner that is used in one place only.</summary>
    public string? Folder { get; init; }

    /// <summary>
    /// <c>LL</c> for pages of the news and questionnaires, <c>L</c> for the home screen and lists of events and missions, <c>S</c> for gachas
    /// and shops.
    /// </summary>
    public string[] Sizes { get; init; } = ["L"];

    /// <summary>The small line above the title.</summary>
    public required string Tag { get; init; }

    /// <summary>The title, in one line or two.</summary>
    public required string[] Title { get; init; }

    /// <summary>The field's two colours.</summary>
    public required string[] Colors { get; init; }

    /// <summary>The drawings that make up the scene, farthest first.</summary>
    public required string[] Layers { get; init; }

    /// <summary>The visible part of the scene: left, top and width in the scene's units.</summary>
    public required float[] View { get; init; }

    /// <summary>The pictures of items or equipment beside the title, by their names in the table.</summary>
    public string[] Things { get; init; } = [];

    /// <summary>
    /// The people in the scene, written as in a still. Such banners, and notices with them, are made by the kit that draws people.
    /// </summary>
    public JsonElement? Cast { get; init; }

    /// <summary>The slogan on the event's own screen; null for none.</summary>
    public string? Call { get; init; }

    /// <summary>Whether the title stands on the right.</summary>
    public bool Mirrored { get; init; }
}
