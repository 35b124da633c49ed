namespace VEM.Items;

/// <summary>An item whose details are shown.</summary>
/// <param name="autoHide">
/// Whether the popup closes when the player presses a button. If not, the caller can handle <see cref="UseButton"/> while it is open.
/// </param>
public sealed class PopupItemDetailModel(ProductModel.DetailModel detailModel, bool autoHide = true)
    : PopupModel(PopupController.TopLayer, PopupButtons.CrossAndClose, autoHide)
{
    /// <summary>The popup's answer if the player wants to use the item.</summary>
    public const int UseButton = DialogButton.Yes;

    public ProductModel.DetailModel DetailModel => detailModel;

    /// <summary>Whether a pack can be opened from this popup.</summary>
    public bool IsUseGroupItem { get; init; }

    /// <summary>The gacha for which the item is a ticket; 0 for none.</summary>
    public int GachaId { get; init; }

    /// <summary>Whether the item refills stamina, and can be used from this popup.</summary>
    public bool RefillsStamina { get; init; }

    /// <summary>Whether the player has enough of this item to use it once.</summary>
    public bool IsCost { get; init; }

    /// <summary>The contents of a pack; null until they are fetched.</summary>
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
        ShowDescription(item.Detail);
        groupDetailBtn.Object.SetActive(item.IsGroupItem);
        groupUseBtn.Object.SetActive(detail.OffersUse);
        groupUseBtn.UpdateInteractable(detail.CanUse);
        commonIcon.UpdateAttribute(item.AttrType);
        commonIcon.UpdateRoleImage(item.Role);
        await commonIcon.UpdateIcon(detail.DetailModel.GetThumbPath(CostumeType.Combat), 0, (int)item.Type, item.Rarity, isCommon: false);
        await base.UpdateView(model);
    }

    /// <summary>Shows the description, and makes the window higher for a long one, which the label would otherwise shrink.</summary>
    void ShowDescription(string text)
    {
        itemDescription.SetText(text);
        float missing = itemDescription.GetPreferredHeight() - itemDescription.Place.Size.Y;
        window.Place.Size += new Vector2(0, Math.Max(0, missing));
    }
}

/// <summary>Shows what an item is, and how many the player has. The contents of a pack can be viewed.</summary>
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
