namespace VEM.Novel;

/// <summary>The reader's settings. Speeds and transparency go from 0 to 1.</summary>
public sealed class ScenarioConfig
{
    const float SlowestLetter = 0.1f;
    const float LongestPageWait = 4;
    const float Haste = 0.15f;

    public float MessageSpeed { get; set; } = 0.5f;
    public float AutoSpeed { get; set; } = 0.5f;
    public float WindowTransparency { get; set; }

    /// <summary>Whether pages turn automatically.</summary>
    public bool IsAuto { get; set; }

    /// <summary>Off: a page that turns by itself may cut its voice short.</summary>
    public bool AutoWaitsForVoice { get; set; } = true;

    /// <summary>Off: a voice goes on over the pages after its own, until the next one speaks.</summary>
    public bool PageEndsVoice { get; set; } = true;

    /// <summary>Whether everything up to the next choice is skipped, read or not.</summary>
    public bool IsSkip { get; set; }

    /// <summary>Off: voices are neither fetched nor heard.</summary>
    public bool HasVoices { get; set; } = true;

    internal float LetterTime => SlowestLetter * (1 - MessageSpeed);
    internal float PageWait => LongestPageWait * (1 - AutoSpeed);

    /// <summary>Turns a duration that the scenario gives into the real one, which is shorter while skipping.</summary>
    public float Seconds(float written) => IsSkip ? written * Haste : written;
}
