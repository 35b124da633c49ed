namespace VEM.Assets;

/// <summary>How the portrait of one character is moved, scaled and rotated, so that all look alike.</summary>
public sealed record AdjustData
{
    internal static readonly AdjustData None = new();

    public string m_CharacterId { get; init; } = "";

    /// <summary>The distance to the right and up, in units.</summary>
    public float[] m_OffsetPosition { get; init; } = [0, 0];
    public float m_OffsetScale { get; init; } = 1;

    /// <summary>The angle in degrees, counter-clockwise.</summary>
    public float m_OffsetRotate { get; init; }
}

/// <summary>A table with the adjustments of portraits. It is downloaded with the characters.</summary>
public sealed record SkeletonAdjustAsset(AdjustData[] saveData);
