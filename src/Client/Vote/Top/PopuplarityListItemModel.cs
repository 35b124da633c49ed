namespace VEM.Vote;

/// <summary>A row of the ranking or of the history. Its id is its position among all candidates, whichever are shown.</summary>
public sealed class PopuplarityListItemModel(int position, PopuplarityUnitModel unit, EventCostItemData voteItem)
    : PlainListItemModel(position)
{
    public PopuplarityUnitModel Unit => unit;
    public EventCostItemData VoteItem => voteItem;
    public bool IsSelect { get; set; }
}
