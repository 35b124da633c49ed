using System.Globalization;

namespace VEM.Sound;

public class VoiceModel : ModelBase, IVoiceModel
{
    string? voice;
    int uniqueId;
    int unitId;

    /// <param name="voiceId">The name of the voice, such as "vo_c1003001_0044". Its seven digits are the id of the character.</param>
    /// <param name="uid">An id that the caller chooses for the line; -1 for none.</param>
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

    /// <summary>Returns the id of the character. It is 0 until <see cref="GetPath"/> was called.</summary>
    public int GetUnitId() => unitId;

    public string? GetVoiceName() => voice;
}
