using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Rig;

/// <summary>The content of a <c>.skel</c> file, as the engine reads it.</summary>
public sealed record SkeletonFile(
    string Name,
    float Scale,
    string Atlas,
    IReadOnlyList<BoneRow> Bones,
    IReadOnlyList<SlotRow> Slots,
    Dictionary<string, Dictionary<string, Dictionary<string, AttachmentRow>>> Skins,
    Dictionary<string, AnimationRow> Animations
)
{
    static readonly JsonSerializerOptions options = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        NumberHandling = JsonNumberHandling.Strict,
    };

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, options);
}

public sealed record BoneRow(string Name, string? Parent, float X, float Y, float? Rotation, float? ScaleX, float? ScaleY);

public sealed record SlotRow(string Name, string Bone, string? Attachment, string? Blend = null);

/// <summary>A rigid region (with x, y, width and height) or a mesh (with the other properties).</summary>
public sealed record AttachmentRow(string Region)
{
    public string? Type { get; init; }
    public float? X { get; init; }
    public float? Y { get; init; }
    public float? Width { get; init; }
    public float? Height { get; init; }
    public float[]? Uvs { get; init; }
    public int[]? Triangles { get; init; }

    /// <summary>For each vertex: bone name, x, y and weight, repeated.</summary>
    public object[][]? Vertices { get; init; }
}

public sealed record AnimationRow(float Duration)
{
    public Dictionary<string, BoneKeys>? Bones { get; init; }
    public Dictionary<string, SlotKeys>? Slots { get; init; }
    public OrderKey[]? DrawOrder { get; init; }
    public EventKey[]? Events { get; init; }
}

public sealed record BoneKeys
{
    public ValueKey[]? Rotate { get; set; }
    public PointKey[]? Translate { get; set; }
    public PointKey[]? Scale { get; set; }
}

public sealed record SlotKeys
{
    public NameKey[]? Attachment { get; init; }
    public ColorKey[]? Color { get; init; }
}

public sealed record ValueKey(float Time, float Value, object? Curve = null);

public sealed record PointKey(float Time, float X, float Y, object? Curve = null);

/// <param name="Name">The attachment; null shows nothing.</param>
public sealed record NameKey(float Time, string? Name);

public sealed record ColorKey(float Time, string Color);

/// <param name="Slots">All slots of the figure, from back to front.</param>
public sealed record OrderKey(float Time, string[] Slots);

public sealed record EventKey(float Time, string Name);
