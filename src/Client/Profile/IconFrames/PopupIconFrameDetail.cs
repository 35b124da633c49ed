namespace VEM.Profile;

/// <summary>The details of an icon frame.</summary>
public sealed class PopupIconFrameDetailModel(ProfileIconFrameDetailEntity frame)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide: true)
{
    public int Id => frame.icon_frame_id;
    public string Name => frame.icon_frame_name;
    public string UnlockConditionText => frame.unlock_condition_text;
    public bool IsHave => frame.is_have == 1;

    /// <summary>Returns the path of the frame's picture as an item. This picture isn't animated, even if the frame is.</summary>
    public string GetPath() => new RewardDetail(RewardType.IconFrame, Id) { IllustId = frame.illust_id }.GetPath();
}

[FromTemplate]
public sealed class PopupIconFrameDetailView : PopupViewBase
{
    /// <summary>The rarity whose background is used for all icon frames.</summary>
    const int Rarity = 3;

    CommonIconView commonIcon = null!;
    VEMTextLabel itemName = null!;
    SceneObject ownedImage = null!;
    SceneObject unownedImage = null!;
    VEMTextLabel itemDescription = null!;

    public override async Task UpdateView(IModel model)
    {
        var frame = (PopupIconFrameDetailModel)model;
        itemName.SetText(frame.Name);
        itemDescription.SetText(frame.UnlockConditionText);
        ownedImage.SetActive(frame.IsHave);
        unownedImage.SetActive(!frame.IsHave);
        await commonIcon.UpdateIcon(frame.GetPath(), frame.Id, 0, Rarity, isCommon: false);
        await base.UpdateView(model);
    }
}

/// <summary>Shows an icon frame, how to get it, and whether the player has it.</summary>
public sealed class PopupIconFrameDetailPresenter()
    : PopupPresenterBase<PopupIconFrameDetailModel, PopupIconFrameDetailView>("Assets/Prefabs/Popup/Shop/PopupIconFrameDetail.prefab")
{
    protected override Task Setup(PopupIconFrameDetailModel model, PopupIconFrameDetailView view) => view.UpdateView(model);
}
