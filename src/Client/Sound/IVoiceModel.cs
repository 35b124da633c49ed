namespace VEM.Sound;

/// <summary>A character's spoken line.</summary>
public interface IVoiceModel : IDisposable
{
    IVoiceModel SetVoiceId(string voiceId, int uid);
    string GetPath();
    int GetUniqueId();
}
