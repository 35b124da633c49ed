namespace VEM.Items;

/// <summary>
/// The contents of a pack, to view them or to choose from them. The answer <see cref="DialogButton.Yes"/> confirms the choice.
/// </summary>
public sealed class PopupGroupItemDetailModel(GroupItemDetailEntity contents) : PopupQuestionModel
{
    public GroupItemModel Item { get; } = GroupItemModel.Of(contents);

    /// <summary>The number of packs that are being opened; 0 if the player only views the contents.</summary>
    public int UseCount { get; init; }
    public bool IsUse => UseCount > 0;

    /// <summary>The entry that the player has chosen; null for none.</summary>
    public GroupItemDataModel? Selected { get; set; }
}

[FromTemplate]
public sealed class PopupGroupItemDetailView : PopupViewBase
{
    readonly List<GroupItemView> rows = [];

    VEMTextLabel TitleText = null!;
    VEMTextLabel bodyText = null!;
    VEMTextLabel NotesText = null!;
    ScrollArea scroll = null!;

    [FromTemplate]
    Template groupTemplate = null!;

    ButtonWrapper UseButton => btns[DialogButton.Yes];

    public Observable<GroupItemDataModel> OnClickItem => rows.Select(row => row.OnClick).Merge();
    public Observable<GroupItemDataModel> OnClickIcon => rows.Select(row => row.OnClickIcon).Merge();

    public override Task UpdateView(IModel model)
    {
        var pack = (PopupGroupItemDetailModel)model;
        var texts = GroupItemTexts.Of(pack.Item.GroupItemType);
        TitleText.SetText(texts.Title);
        bodyText.SetText(texts.Body);
        NotesText.SetText(texts.Notes);
        UseButton.Object.SetActive(pack.IsUse);
        UseButton.UpdateInteractable(false);

        float height = 0;
        foreach (var (place, group) in pack.Item.DetailList.Index())
        {
            var groupView = groupTemplate.Instantiate<GroupItemDetailView>(scroll.Content);
            rows.AddRange(groupView.UpdateView(pack, group, place == 0 ? texts.Heading : ""));
            height += groupView.Place.Size.Y;
        }
        window.Place.Size -= new Vector2(0, Math.Max(0, scroll.Place.Size.Y - height));
        return base.UpdateView(model);
    }

    public void SetItemSelectView(GroupItemDataModel chosen)
    {
        UseButton.UpdateInteractable(true);
        foreach (GroupItemView row in rows)
            row.SetSelect(ReferenceEquals(row.Entry, chosen));
    }
}

/// <summary>Shows the contents of a pack. If the pack is being opened, the player can choose from them.</summary>
public sealed class PopupGroupItemDetailPresenter()
    : PopupPresenterBase<PopupGroupItemDetailModel, PopupGroupItemDetailView>("Assets/Prefabs/Popup/GroupItem/PopupItemAcquisition.prefab")
{
    protected override async Task Setup(PopupGroupItemDetailModel model, PopupGroupItemDetailView view)
    {
        await view.UpdateView(model);
        On(view.OnClickItem, Choose, Se.Select);
        On(view.OnClickIcon, OnClickIcon, Se.Select);
    }

    void Choose(GroupItemDataModel entry)
    {
        model.Selected = entry;
        view.SetItemSelectView(entry);
    }

    /// <summary>
    /// Opens the details of an item or a piece of equipment. A tap on a character selects her row instead: her details are a separate
    /// screen, and the pack must stay open.
    /// </summary>
    async Task OnClickIcon(GroupItemDataModel entry)
    {
        if (entry.Reward.Type is RewardType.Item or RewardType.Equip)
            await OpenRewardDetail(entry.Reward);
        else if (model.IsUse)
            Choose(entry);
    }
}
