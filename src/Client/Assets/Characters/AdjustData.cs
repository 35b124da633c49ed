namespace VEM.Assets;

/// <summary>Where one character's portrait stands, compared with the others.</summary>
public sealed record AdjustData
{
    internal static readonly AdjustData None = new();

    public string m_CharacterId { get; init; } = "";

    /// <summary>Units to the right and up.</summary>
    public float[] m_OffsetPosition { get; init; } = [0, 0];
    public float m_OffsetScale { get; init; } = 1;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float m_OffsetRotate { get; init; }
}

/// <summary>A table of portrait places, downloaded with the characters.</summary>
public sealed record SkeletonAdjustAsset(AdjustData[] saveData);
