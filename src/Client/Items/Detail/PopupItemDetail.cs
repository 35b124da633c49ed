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

    [FromTemplate]
    ButtonWrapper groupDetailBtn = null!;

    [FromTemplate]
    ButtonWrapper groupUseBtn = null!;

    public Observable<Unit> OnClickDetail => groupDetailBtn.OnClick;
    public Observable<Unit> OnClickUse => groupUseBtn.OnClick;

    public override async Task UpdateView(IModel model)
    {
        var detail = (PopupItemDetailModel)model;
        RewardDetail item = detail.DetailModel.Reward;
        itemName.SetText(item.Name);
        haveCount.SetText($"{item.HaveCount}");
        usingPeriodRoot.SetActive(item.UsingPeriod.Length > 0);
        usingPeriodText.SetText($"{item.UsingPeriod}まで");
        itemDescription.SetText(item.Detail);
        groupDetailBtn.Object.SetActive(item.IsGroupItem);
        groupUseBtn.Object.SetActive(detail.OffersUse);
        groupUseBtn.UpdateInteractable(detail.CanUse);
        commonIcon.UpdateAttribute(item.AttrType);
        commonIcon.UpdateRoleImage(item.Role);
        await commonIcon.UpdateIcon(detail.DetailModel.GetThumbPath(CostumeType.Combat), 0, (int)item.Type, item.Rarity, isCommon: false);
        await base.UpdateView(model);
    }
}
