namespace VEM.Profile;

/// <summary>An icon frame that the player wants to know more about.</summary>
public sealed class PopupIconFrameDetailModel(ProfileIconFrameDetailEntity frame)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide: true)
{
    public int Id => frame.icon_frame_id;
    public string Name => frame.icon_frame_name;
    public string UnlockConditionText => frame.unlock_condition_text;
    public bool IsHave => frame.is_have == 1;

    /// <summary>Its picture as an item, which stands still also where the frame moves.</summary>
    public string GetPath() => new RewardDetail(RewardType.IconFrame, Id) { IllustId = frame.illust_id }.GetPath();
}

[FromTemplate]
public sealed class PopupIconFrameDetailView : PopupViewBase
{
    /// <summary>All frames stand on the ground of this rarity.</summary>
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

/// <summary>Shows an icon frame, how it is earned, and whether the player has it.</summary>
public sealed class PopupIconFrameDetailPresenter()
    : PopupPresenterBase<PopupIconFrameDetailModel, PopupIconFrameDetailView>("Assets/Prefabs/Popup/Shop/PopupIconFrameDetail.prefab")
{
    protected override Task Setup(PopupIconFrameDetailModel model, PopupIconFrameDetailView view) => view.UpdateView(model);
}
