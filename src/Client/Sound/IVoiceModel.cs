namespace VEM.Sound;

/// <summary>A line that a character says, as a sound.</summary>
public interface IVoiceModel : IDisposable
{
    IVoiceModel SetVoiceId(string voiceId, int uid);
    string GetPath();
    int GetUniqueId();
}
