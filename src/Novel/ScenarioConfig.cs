namespace VEM.Novel;

/// <summary>The reader's settings. Speeds and transparency are from 0 to 1.</summary>
public sealed class ScenarioConfig
{
    const float SlowestLetter = 0.1f;
    const float LongestPageWait = 4;
    const float SkipFactor = 0.15f;

    public float MessageSpeed { get; set; } = 0.5f;
    public float AutoSpeed { get; set; } = 0.5f;
    public float WindowTransparency { get; set; }

    /// <summary>Whether pages turn automatically.</summary>
    public bool IsAuto { get; set; }

    /// <summary>Whether automatic page turns wait for the end of the voice.</summary>
    public bool AutoWaitsForVoice { get; set; } = true;

    /// <summary>Whether a voice ends with its page. Otherwise it continues until the next one starts.</summary>
    public bool PageEndsVoice { get; set; } = true;

    /// <summary>Whether everything up to the next choice is skipped, read or not.</summary>
    public bool IsSkip { get; set; }

    /// <summary>Whether voices are downloaded and played.</summary>
    public bool HasVoices { get; set; } = true;

    internal float LetterTime => SlowestLetter * (1 - MessageSpeed);
    internal float PageWait => LongestPageWait * (1 - AutoSpeed);

    /// <summary>Converts a duration in the scenario into the actual one, which is shorter while skipping.</summary>
    public float Seconds(float written) => IsSkip ? written * SkipFactor : written;
}
