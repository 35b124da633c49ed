using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.ContentBuilding.Portraits;

/// <summary>The content of a <c>.skel</c> file, as the engine reads it.</summary>
sealed record SkeletonFile(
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

sealed record BoneRow(string Name, string? Parent, float X, float Y, float? Rotation);

sealed record SlotRow(string Name, string Bone, string? Attachment, string? Blend = null);

/// <summary>A stiff region (with x, y, width and height) or a mesh (with the rest).</summary>
sealed record AttachmentRow(string Region)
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

sealed record AnimationRow(float Duration)
{
    public Dictionary<string, BoneKeys>? Bones { get; init; }
    public Dictionary<string, SlotKeys>? Slots { get; init; }
}

sealed record BoneKeys
{
    public ValueKey[]? Rotate { get; set; }
    public PointKey[]? Translate { get; set; }
    public PointKey[]? Scale { get; set; }
}

sealed record SlotKeys
{
    public NameKey[]? Attachment { get; init; }
    public ColorKey[]? Color { get; init; }
}

sealed record ValueKey(float Time, float Value, object? Curve = null);

sealed record PointKey(float Time, float X, float Y, object? Curve = null);

/// <param name="Name">The attachment, or none to show nothing.</param>
sealed record NameKey(float Time, string? Name);

sealed record ColorKey(float Time, string Color);
