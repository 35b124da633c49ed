namespace VEM.Items;

/// <summary>Shows the details of rewards, on any screen and over any popup.</summary>
public sealed class RewardPopups(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>
    /// Shows the details of a reward until they are closed. The details of a character or a sister are a separate screen: all popups close,
    /// and the running action ends.
    /// </summary>
    /// <param name="back">The history entry that leads back from a character's or a sister's details; null for the usual one.</param>
    public Task Open(RewardDetail reward, HistoryModel? back = null) =>
        reward.Type switch
        {
            RewardType.Item => Ask<PopupItemDetailPresenter>(new PopupItemDetailModel(new ProductModel.DetailModel(reward))),
            RewardType.Equip => Ask<PopupEquipDetailPresenter>(new PopupEquipDetailModel(reward.Id)),
            RewardType.IconFrame => OpenIconFrameDetail(reward.Id),
            RewardType.Chara => FromScreen(screen => screen.Root.GotoCharaDetail(reward.Id, back ?? screen.CreateHeaderHistoryModel())),
            RewardType.Sister => FromScreen(screen =>
                screen.Root.GotoSisterDetailPage(reward.Id, back ?? screen.CreateHeaderHistoryModel())
            ),
            _ => Task.CompletedTask,
        };

    async Task OpenIconFrameDetail(int iconFrameId)
    {
        var request = new ProfileIconFrameDetailRequest { icon_frame_id = iconFrameId };
        var frame = await Fetch(ApiName.IconFrameDetail, request);
        await Ask<PopupIconFrameDetailPresenter>(new PopupIconFrameDetailModel(frame.result));
    }
}
