using System.Text.Json;

namespace VEM.ContentBuilding.Items;

/// <summary>One banner: a look at some scene, and a title on a slanting field before it.</summary>
sealed record BannerRecipe
{
    public required string Name { get; init; }

    /// <summary>Where the banner is kept, if it serves one place alone and not as a banner in three sizes.</summary>
    public string? Folder { get; init; }

    /// <summary>The small line above the title.</summary>
    public required string Tag { get; init; }

    /// <summary>The title, in one line or two.</summary>
    public required string[] Title { get; init; }

    /// <summary>The field's two colours.</summary>
    public required string[] Colors { get; init; }

    /// <summary>The drawings that make up the scene, farthest first.</summary>
    public required string[] Layers { get; init; }

    /// <summary>What of the scene is seen: left, top and width in its own units.</summary>
    public required float[] View { get; init; }

    /// <summary>Pictures of items or equipment shown beside the title, by their names in the table.</summary>
    public string[] Things { get; init; } = [];

    /// <summary>Who stands in the scene, as in a still; the kit that draws people makes such a banner, and the notices that show it.</summary>
    public JsonElement? Cast { get; init; }

    /// <summary>What the event calls out on its own screen, if it has one.</summary>
    public string? Call { get; init; }

    /// <summary>Whether the title stands on the right.</summary>
    public bool Mirrored { get; init; }
}
