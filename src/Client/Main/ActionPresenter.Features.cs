namespace VEM.SceneManagement;

// What the base class itself starts of the features, and the details of rewards, which most screens and popups open.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows the details of a reward until they are closed. The details of a character or a sister are a separate screen: all popups close,
    /// and the running action ends.
    /// </summary>
    /// <param name="back">The history entry that leads back from a character's or a sister's details; null for the usual one.</param>
    protected Task OpenRewardDetail(RewardDetail reward, HistoryModel? back = null) => new RewardPopups(this).Open(reward, back);

    /// <summary>Introduces the new characters among the rewards, before a popup shows them.</summary>
    Task PlayEntrances(IReceipt receipt) => new Entrances(this).Play(receipt.Received);
}
