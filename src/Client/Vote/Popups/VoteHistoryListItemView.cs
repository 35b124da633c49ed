namespace VEM.Vote;

public sealed class VoteHistoryListItemView : ListItemViewBase<PopuplarityListItemModel>
{
    [FromTemplate]
    CommonIconView iconView = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    PopupEventEffectItemContentView popupItemView = null!;

    protected override void Draw(PopuplarityListItemModel row)
    {
        nameText.SetText($"{row.Unit.NickName} {row.Unit.Name}".TrimStart());
        popupItemView.Show(row.VoteItem.IconPath, $"{row.Unit.IndividualVoteCount}");
        row.Unit.ShowIn(iconView).Forget();
    }
}
