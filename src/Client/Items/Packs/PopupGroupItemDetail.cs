namespace VEM.Items;

public sealed class PopupGroupItemDetailView : PopupViewBase
{
    readonly List<GroupItemView> rows = [];

    [FromTemplate]
    VEMTextLabel TitleText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    [FromTemplate]
    VEMTextLabel NotesText = null!;

    [FromTemplate]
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
