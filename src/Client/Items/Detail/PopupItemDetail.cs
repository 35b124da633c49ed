namespace VEM.Items;

/// <summary>A thing that the player wants to know more about.</summary>
/// <param name="autoHide">Off for an opener that acts on <see cref="UseButton"/> while the popup is still there.</param>
public sealed class PopupItemDetailModel(ProductModel.DetailModel detailModel, bool autoHide = true)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide)
{
    /// <summary>The answer of a player who wants to use the item.</summary>
    public const int UseButton = DialogButton.Yes;

    public ProductModel.DetailModel DetailModel => detailModel;

    /// <summary>Whether a pack may be opened from here.</summary>
    public bool IsUseGroupItem { get; init; }

    /// <summary>The gacha that a ticket leads to; 0 for none.</summary>
    public int GachaId { get; init; }

    /// <summary>Whether it can be drunk or eaten from here.</summary>
    public bool RefillsStamina { get; init; }

    /// <summary>Whether the player holds enough of a pack for one use.</summary>
    public bool IsCost { get; init; }

    /// <summary>What a pack holds; null until somebody has asked the server.</summary>
    public GroupItemDetailEntity? ItemDetailEntity { get; set; }

    public bool OffersUse => (detailModel.Reward.IsGroupItem && IsUseGroupItem) || GachaId > 0 || RefillsStamina;
    public bool CanUse => IsCost || ItemDetailEntity is not { distribution_type: > 0 };
}

[FromTemplate]
public sealed class PopupItemDetailView : PopupViewBase
{
    CommonIconView commonIcon = null!;
    VEMTextLabel itemName = null!;
    VEMTextLabel haveCount = null!;
    SceneObject usingPeriodRoot = null!;
    VEMTextLabel usingPeriodText = null!;
    VEMTextLabel itemDescription = null!;
    ButtonWrapper groupDetailBtn = null!;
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

/// <summary>Says what a thing is and how many the player holds. A pack can be looked into.</summary>
public sealed class PopupItemDetailPresenter()
    : PopupPresenterBase<PopupItemDetailModel, PopupItemDetailView>("Assets/Prefabs/Popup/Shop/PopupItemDetail.prefab")
{
    protected override Task Setup(PopupItemDetailModel model, PopupItemDetailView view)
    {
        On(view.OnClickDetail, () => ShowContents(model), Se.Select);
        On(view.OnClickUse, () => Answer(PopupItemDetailModel.UseButton), Se.Decide);
        return view.UpdateView(model);
    }

    async Task ShowContents(PopupItemDetailModel model)
    {
        var request = new GroupItemDetailRequest { item_id = model.DetailModel.Reward.Id };
        model.ItemDetailEntity ??= (await TryFetch(ApiName.GetGroupItemDetail, request))?.result;
        if (model.ItemDetailEntity is { } contents)
            await Ask<PopupGroupItemDetailPresenter>(new PopupGroupItemDetailModel(contents));
        else
            await PopupController.HideAll();
    }
}
