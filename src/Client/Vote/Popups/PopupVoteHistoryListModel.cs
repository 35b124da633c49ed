namespace VEM.Vote;

/// <summary>The characters whom the player has voted for. The rows stay the ranking's, and take no taps here.</summary>
public sealed class PopupVoteHistoryListModel : ReadingPopupModel
{
    public PopupVoteHistoryListModel(IEnumerable<PopuplarityListItemModel> voted) => SubListModel.SetListItems([.. voted]);

    public ListModel SubListModel { get; } = new();
}
