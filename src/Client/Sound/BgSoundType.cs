namespace VEM.Sound;

/// <summary>The kinds of background sounds: those of scenarios, and the samples that the settings play.</summary>
public enum BgSoundType
{
    BgVoice = 0,
    BgSe = 1,
    VoConfig = 2,
    SeConfig = 3,
}
