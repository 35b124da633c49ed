namespace VEM.SceneManagement;

// What the player is told after receiving from missions of any kind, or from the season pass.
public abstract partial class ActionPresenter
{
    /// <summary>Refreshes the header and lists the rewards; where all went to the present box, says so instead.</summary>
    /// <param name="praise">What a guide says of them; it stands over the list.</param>
    protected Task ShowReceived(RewardItemEntity[] rewards, int isItemCountLimit, int isConvertCharaPiece, string? praise = null)
    {
        HeaderController.Refresh();
        if (rewards.Length > 0)
        {
            return Ask<PopupRewardListPresenter>(
                new PopupMissionReceiveCheckModel(rewards, praise)
                {
                    IsHaveLimit = isItemCountLimit > 0,
                    IsChangePiece = isConvertCharaPiece > 0,
                }
            );
        }
        return isItemCountLimit > 0
            ? OpenDialogPopup("受け取り結果", "所持上限を超えたアイテムは  \r\n プレゼントボックスへ付与されました。")
            : Task.CompletedTask;
    }
}
