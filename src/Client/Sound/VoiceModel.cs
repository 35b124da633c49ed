using System.Globalization;

namespace VEM.Sound;

public class VoiceModel : ModelBase, IVoiceModel
{
    string? voice;
    int uniqueId;
    int unitId;

    /// <param name="voiceId">Such as "vo_c1003001_0044"; the seven digits are the character's id.</param>
    /// <param name="uid">The caller's own id for the line; -1 for none.</param>
    public virtual IVoiceModel SetVoiceId(string voiceId, int uid)
    {
        (voice, uniqueId) = (voiceId, uid);
        return this;
    }

    public virtual string GetPath()
    {
        string unit = voice is { Length: >= 11 } ? voice[4..11] : "";
        _ = int.TryParse(unit, NumberStyles.None, CultureInfo.InvariantCulture, out unitId);
        return $"Assets/AssetBundles/Sound/Voice/{unit}/{voice}.ogg";
    }

    public virtual int GetUniqueId() => uniqueId;

    /// <summary>Known once the path was asked for.</summary>
    public int GetUnitId() => unitId;

    public string? GetVoiceName() => voice;
}
