namespace VEM.Novel;

/// <summary>Plays the sounds of scenarios. The game implements this, so that its volume settings apply.</summary>
public interface IScenarioSounds
{
    bool IsPlayingVoice { get; }

    /// <summary>From 0 to 1.</summary>
    float MovieVolume { get; }

    void PlayMusic(SoundInfo music, float fade);
    void StopMusic(float fade);
    void PlayEffect(string fileName, bool loop);
    void StopEffects(bool onlyLoop);
    void PlayAmbience(string fileName);

    /// <summary>Also stops background voices.</summary>
    void StopAmbience();

    /// <param name="isBehind">Whether it repeats in the background.</param>
    void PlayVoice(string fileName, bool isBehind);
    void StopVoice();
}
