namespace VEM.SceneManagement;

// Shows the details of a reward that was tapped, on any screen and in any popup.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows the details of a reward until they are closed. The details of a character or a sister are a separate screen: all popups close,
    /// and the running action ends.
    /// </summary>
    /// <param name="back">The history entry that leads back from a character's or a sister's details; null for the usual one.</param>
    protected Task OpenRewardDetail(RewardDetail reward, HistoryModel? back = null) =>
        reward.Type switch
        {
            RewardType.Item => Ask<PopupItemDetailPresenter>(new PopupItemDetailModel(new ProductModel.DetailModel(reward))),
            RewardType.Equip => OpenEquipDetailPopup(reward.Id),
            RewardType.IconFrame => OpenIconFrameDetail(reward.Id),
            RewardType.Chara => FromScreen(screen => screen.Root.GotoCharaDetail(reward.Id, back ?? screen.CreateHeaderHistoryModel())),
            RewardType.Sister => FromScreen(screen =>
                screen.Root.GotoSisterDetailPage(reward.Id, back ?? screen.CreateHeaderHistoryModel())
            ),
            _ => Task.CompletedTask,
        };

    /// <summary>Shows how a kind of equipment grows. The player needn't own one.</summary>
    protected Task OpenEquipDetailPopup(int equipId) => Ask<PopupEquipDetailPresenter>(new PopupEquipDetailModel(equipId));

    protected async Task OpenIconFrameDetail(int iconFrameId)
    {
        var request = new ProfileIconFrameDetailRequest { icon_frame_id = iconFrameId };
        var frame = await Fetch(ApiName.IconFrameDetail, request);
        await Ask<PopupIconFrameDetailPresenter>(new PopupIconFrameDetailModel(frame.result));
    }

    /// <summary>
    /// Calls a function that leaves the current screen. Does nothing in a battle, which can't be left and continued later.
    /// </summary>
    async Task FromScreen(Func<PresenterBase, Task> leave)
    {
        if (SceneController.Front is { } screen)
            await leave(screen);
        StopIfOver();
    }
}
