namespace VEM.SceneManagement;

// What is shown after receiving from missions or the season pass.
public abstract partial class ActionPresenter
{
    /// <summary>Updates the header and shows the rewards. If everything went to the present box, says so instead.</summary>
    /// <param name="praise">A guide's comment above the list.</param>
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
