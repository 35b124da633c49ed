namespace VEM.Events;

public sealed class PopupSoloRaidSelectWaveModel(int maxRound) : ReadingPopupModel
{
    public int MaxRound => maxRound;

    /// <summary>0 while none is chosen.</summary>
    public int SelectRound { get; set; }
}
