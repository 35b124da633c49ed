namespace VEM.Items;

/// <summary>A pack's contents, to be looked at or chosen from. The choice is confirmed with <see cref="DialogButton.Yes"/>.</summary>
public sealed class PopupGroupItemDetailModel(GroupItemDetailEntity contents) : PopupQuestionModel
{
    public GroupItemModel Item { get; } = GroupItemModel.Of(contents);

    /// <summary>How many packs are about to be opened; 0 where the player only looks.</summary>
    public int UseCount { get; init; }
    public bool IsUse => UseCount > 0;

    /// <summary>Null until a row is chosen.</summary>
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

/// <summary>Shows what a pack holds, and lets the player choose from it where it is being opened.</summary>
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

    /// <summary>A character's detail is a screen, for which the pack is not left: her face counts as her row.</summary>
    async Task OnClickIcon(GroupItemDataModel entry)
    {
        if (entry.Reward.Type is RewardType.Item or RewardType.Equip)
            await OpenRewardDetail(entry.Reward);
        else if (model.IsUse)
            Choose(entry);
    }
}
