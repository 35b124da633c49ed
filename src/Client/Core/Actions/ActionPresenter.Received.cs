namespace VEM.SceneManagement;

// What the player is told after receiving from missions of any kind, or from the season pass.
public abstract partial class ActionPresenter
{
    /// <summary>Refreshes the header and lists the rewards; where all went to the present box, says so instead.</summary>
    protected Task ShowReceived(RewardItemEntity[] rewards, int isItemCountLimit, int isConvertCharaPiece)
    {
        HeaderController.Refresh();
        if (rewards.Length > 0)
        {
            return Ask<PopupRewardListPresenter>(
                new PopupMissionReceiveCheckModel(rewards) { IsHaveLimit = isItemCountLimit > 0, IsChangePiece = isConvertCharaPiece > 0 }
            );
        }
        return isItemCountLimit > 0
            ? OpenDialogPopup("受け取り結果", "所持上限を超えたアイテムは  \r\n プレゼントボックスへ付与されました。")
            : Task.CompletedTask;
    }
}
