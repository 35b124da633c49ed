namespace VEM.ContentBuilding.Sounds;

/// <summary>How someone's voice sounds.</summary>
sealed record Speaker
{
    /// <summary>The pitch that phrases are counted from, in hertz.</summary>
    public double Pitch { get; init; } = 320;

    /// <summary>How high the mouth's resonances lie: above 1 for a small person, below for a big one.</summary>
    public double Size { get; init; } = 1.08;

    /// <summary>Air in the voice, from 0 to 1.</summary>
    public double Breath { get; init; } = 0.15;
    public double Speed { get; init; } = 1;

    /// <summary>How far the melody of a phrase is stretched: 0 for someone who speaks on one note.</summary>
    public double Song { get; init; } = 1;

    /// <summary>Decibels above 1 kHz: soft voices have fewer.</summary>
    public double Bright { get; init; }
}
