namespace VEM.Popup;

/// <summary>A popup's model that tells what the player has just received. Whoever is new among it makes her entrance first.</summary>
public interface IReceipt
{
    IEnumerable<RewardDetail> Received { get; }
}
