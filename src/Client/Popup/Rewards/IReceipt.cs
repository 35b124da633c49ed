namespace VEM.Popup;

/// <summary>
/// The model of a popup that shows what the player has just received. If that includes new characters, their entrances are played first.
/// </summary>
public interface IReceipt
{
    IEnumerable<RewardDetail> Received { get; }
}
