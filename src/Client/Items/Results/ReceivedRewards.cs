namespace VEM.Items;

/// <summary>Shows what the player has received from missions or the season pass.</summary>
public sealed class ReceivedRewards(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Updates the header and shows the rewards. If all of them went to the present box, a message says so instead.</summary>
    /// <param name="praise">The guide's comment, which is shown above the list; null for none.</param>
    public Task Show(RewardItemEntity[] rewards, int isItemCountLimit, int isConvertCharaPiece, string? praise = null)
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
