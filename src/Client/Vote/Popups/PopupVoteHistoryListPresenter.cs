namespace VEM.Vote;

public sealed class PopupVoteHistoryListPresenter()
    : PopupPresenterBase<PopupVoteHistoryListModel, PopupVoteHistoryListView>(
        "Assets/Prefabs/Popup/Popuplarity/PopupVoteHistoryListView.prefab"
    );
