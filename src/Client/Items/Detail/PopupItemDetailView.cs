namespace VEM.Items;

public sealed class PopupItemDetailView : PopupViewBase
{
    [FromTemplate]
    CommonIconView commonIcon = null!;

    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    VEMTextLabel haveCount = null!;

    [FromTemplate]
    SceneObject usingPeriodRoot = null!;

    [FromTemplate]
    VEMTextLabel usingPeriodText = null!;

    [FromTemplate]
    VEMTextLabel itemDescription = null!;

    public override async Task UpdateView(IModel model)
    {
        var detail = (PopupItemDetailModel)model;
        ItemModel item = detail.Item;
        itemName.SetText(item.GetNameValue());
        haveCount.SetText($"{item.GetHaveCount()}");
        usingPeriodRoot.SetActive(detail.UsingPeriod.Length > 0);
        usingPeriodText.SetText($"{detail.UsingPeriod}まで");
        itemDescription.SetText(item.GetDetailValue());
        commonIcon.UpdateAttribute(item.GetAttrTypeValue());
        commonIcon.UpdateRoleImage(item.GetRoleValue());
        commonIcon.UpdateCampImage(0);
        await commonIcon.UpdateIcon(item.GetPath(), 0, item.GetTypeValue(), item.GetRarityValue(), false);
        await base.UpdateView(model);
    }

    public override void Dispose()
    {
        base.Dispose();
        commonIcon.Dispose();
    }
}
