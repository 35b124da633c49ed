/*
 * Connects the draws in the server's history answer to the popup's view. Setup creates the rows
 * first, because the click stream is merged from the rows in the view, and then lets each click
 * toggle its row.
 */
namespace VEM.Gacha;

public sealed class PopupGachaHistoryModel(GachaHistoryResultEntity history) : ReadingPopupModel
{
    public GachaHistoryEntity[] Draws => history.gacha_history_list;
}

/// <summary>Lists the player's last draws; each opens to the characters that it gave.</summary>
public sealed class PopupGachaHistoryPresenter()
    : PopupPresenterBase<PopupGachaHistoryModel, PopupGachaHistoryView>("Assets/Prefabs/Popup/Gacha/PopupGachaHistory.prefab")
{
    protected override Task Setup(PopupGachaHistoryModel model, PopupGachaHistoryView view)
    {
        view.InitializeList(model.Draws);
        On<PopupGachaHistorySubListItemView>(view.OnHistoryItemClick, view.Toggle, Se.Select);
        return view.UpdateView(model);
    }
}
