/*
 * Shows the player's past draws as a column of rows that fold open. Setup has the view build one
 * row per draw and only then subscribes to the rows' merged clicks, because a row has to exist by
 * then to be merged in. A click arrives as the row itself, which Toggle opens or closes before the
 * column is laid out again.
 */
namespace VEM.Gacha;

[FromTemplate]
public sealed class PopupGachaHistoryView : ScrollingPopupView
{
    readonly List<PopupGachaHistorySubListItemView> rows = [];

    ScrollArea scrollRect = null!;
    VerticalLayout column = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    SceneObject emptyText = null!;

    /// <summary>
    /// Each click is replaced by the row that raised it, so one subscription serves the whole list.
    /// </summary>
    public Observable<PopupGachaHistorySubListItemView> OnHistoryItemClick => rows.Select(row => row.OnClick.Select(_ => row)).Merge();

    public void InitializeList(GachaHistoryEntity[] draws)
    {
        emptyText.SetActive(draws.Length == 0);
        foreach (GachaHistoryEntity draw in draws)
        {
            rows.Add(rowTemplate.Instantiate<PopupGachaHistorySubListItemView>(column.Object));
            rows[^1].Show(draw);
        }
        column.Arrange();
    }

    public void Toggle(PopupGachaHistorySubListItemView row)
    {
        row.Toggle();
        // The row now has another height, so the rows below it have to move. This must follow the
        // row's own Toggle, which arranges its contents first.
        column.Arrange();
        // Scroll back if the list has become too short for its scroll position.
        if (scrollRect.VerticalPosition < 0)
            scrollRect.VerticalPosition = 0;
    }
}

public sealed class PopupGachaHistoryModel(GachaHistoryResultEntity history) : ReadingPopupModel
{
    public GachaHistoryEntity[] Draws => history.gacha_history_list;
}

/// <summary>Lists what the player has drawn from gachas last. A tap on a draw shows its characters.</summary>
public sealed class PopupGachaHistoryPresenter()
    : PopupPresenterBase<PopupGachaHistoryModel, PopupGachaHistoryView>("Assets/Prefabs/Popup/Gacha/PopupGachaHistory.prefab")
{
    protected override Task Setup(PopupGachaHistoryModel model, PopupGachaHistoryView view)
    {
        view.InitializeList(model.Draws);
        On<PopupGachaHistorySubListItemView>(view.OnHistoryItemClick.WithoutDoubles(), view.Toggle, Se.Select);
        return view.UpdateView(model);
    }
}
