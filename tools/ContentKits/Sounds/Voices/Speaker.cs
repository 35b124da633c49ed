namespace VEM.ContentBuilding.Sounds;

/// <summary>The properties of a character's voice.</summary>
sealed record Speaker
{
    /// <summary>The pitch from which phrases are counted, in hertz.</summary>
    public double Pitch { get; init; } = 320;

    /// <summary>Scales the resonances of the mouth: above 1 for small people, below 1 for big ones.</summary>
    public double Size { get; init; } = 1.08;

    /// <summary>How breathy the voice is, from 0 to 1.</summary>
    public double Breath { get; init; } = 0.15;
    public double Speed { get; init; } = 1;

    /// <summary>Scales the melody of phrases: 0 makes the voice monotonous.</summary>
    public double Song { get; init; } = 1;

    /// <summary>The level of frequencies above 1 kHz in decibels. Soft voices have less of them.</summary>
    public double Bright { get; init; }
}
