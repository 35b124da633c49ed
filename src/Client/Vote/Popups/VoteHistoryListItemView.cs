namespace VEM.Vote;

[FromTemplate]
public sealed class VoteHistoryListItemView : ListItemViewBase<PopuplarityListItemModel>
{
    CommonIconView iconView = null!;
    VEMTextLabel nameText = null!;
    PopupEventEffectItemContentView popupItemView = null!;

    protected override void Draw(PopuplarityListItemModel row)
    {
        nameText.SetText($"{row.Unit.NickName} {row.Unit.Name}".TrimStart());
        popupItemView.Show(row.VoteItem.IconPath, $"{row.Unit.IndividualVoteCount}");
        row.Unit.ShowIn(iconView).Forget();
    }
}
