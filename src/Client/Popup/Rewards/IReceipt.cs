namespace VEM.Popup;

/// <summary>The model of a popup that shows what the player has just received. New characters among it make their entrance first.</summary>
public interface IReceipt
{
    IEnumerable<RewardDetail> Received { get; }
}
