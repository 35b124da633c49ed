namespace VEM.Novel;

/// <summary>Scenarios are heard through the game, so that its volumes hold for them.</summary>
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

    /// <summary>Also ends the voices behind the scene.</summary>
    void StopAmbience();

    /// <param name="isBehind">Whether it loops in the background.</param>
    void PlayVoice(string fileName, bool isBehind);
    void StopVoice();
}
