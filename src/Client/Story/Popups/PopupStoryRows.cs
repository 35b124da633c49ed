namespace VEM.Story;

/// <summary>Lists what has just been unlocked. A tap on a row that takes one closes the popup, and the model tells which it was.</summary>
public abstract class PopupStoryRowsPresenter(string layout) : PopupPresenterBase<PopupStoryRowsModel, PopupStoryRowsView>(layout)
{
    protected override Task Setup(PopupStoryRowsModel model, PopupStoryRowsView view)
    {
        On(view.OnClickList, id => Choose(model, id), Se.Select);
        return view.UpdateView(model);
    }

    void Choose(PopupStoryRowsModel rows, int id)
    {
        rows.Chosen = id;
        Answer(DialogButton.Close);
    }
}

public sealed class PopupReleaseStoryPresenter() : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Story/PopupReleaseStoryView.prefab");

public sealed class PopupEventUnlockStoryListPresenter()
    : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Quest/Event/PopupEventUnlockStoryListView.prefab");

public sealed class PopupEventUnlockStoryBannerListPresenter()
    : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Quest/Event/PopupEventUnlockStoryBannerListView.prefab");
