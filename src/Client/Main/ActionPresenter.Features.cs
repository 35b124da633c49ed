namespace VEM.SceneManagement;

// What most screens and popups use of the features.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows the details of a reward until they are closed. The details of a character or a sister are a separate screen: all popups close,
    /// and the running action ends.
    /// </summary>
    /// <param name="back">The history entry that leads back from a character's or a sister's details; null for the usual one.</param>
    protected Task OpenRewardDetail(RewardDetail reward, HistoryModel? back = null) => new RewardPopups(this).Open(reward, back);

    /// <summary>
    /// Introduces the new characters among the received rewards. Before a popup that is an <see cref="IReceipt"/>, this happens by itself.
    /// </summary>
    protected Task PlayEntrances(IEnumerable<RewardDetail> received) => new Entrances(this).Play(received);

    /// <summary>
    /// Keeps the notices of missions waiting until the result is disposed of. Use it while something is shown that they would cover.
    /// </summary>
    protected static IDisposable HoldBackNotices() => GameManager.Instance.MissionNoticeManager.HoldBack();
}
