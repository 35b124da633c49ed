namespace VEM.SceneManagement;

// What a touch of a reward opens, on every screen and in every popup.
public abstract partial class ActionPresenter
{
    /// <summary>
    /// Shows what a reward is, until the player has seen enough. A character or a sister has a screen of her own: then open popups
    /// close and the action ends here.
    /// </summary>
    /// <param name="back">The way back from such a screen, where it is not the one that the header's buttons leave.</param>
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

    /// <summary>Shows how a kind of equipment grows; the player need not own one.</summary>
    protected Task OpenEquipDetailPopup(int equipId) => Ask<PopupEquipDetailPresenter>(new PopupEquipDetailModel(equipId));

    protected async Task OpenIconFrameDetail(int iconFrameId)
    {
        var request = new ProfileIconFrameDetailRequest { icon_frame_id = iconFrameId };
        var frame = await Fetch(ApiName.IconFrameDetail, request);
        await Ask<PopupIconFrameDetailPresenter>(new PopupIconFrameDetailModel(frame.result));
    }

    /// <summary>A battle has no screen that could be left and come back to: there nothing happens.</summary>
    async Task FromScreen(Func<PresenterBase, Task> leave)
    {
        if (SceneController.Front is { } screen)
            await leave(screen);
        StopIfOver();
    }
}
