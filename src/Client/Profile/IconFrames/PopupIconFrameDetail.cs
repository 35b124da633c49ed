namespace VEM.Profile;

public sealed class PopupIconFrameDetailView : PopupViewBase
{
    /// <summary>All frames stand on the ground of this rarity.</summary>
    const int Rarity = 3;

    [FromTemplate]
    CommonIconView commonIcon = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    SceneObject ownedImage = null!;

    [FromTemplate]
    SceneObject unownedImage = null!;

    [FromTemplate]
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
