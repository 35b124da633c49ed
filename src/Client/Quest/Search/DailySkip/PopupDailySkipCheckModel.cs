namespace VEM.Quest;

/// <param name="rows">They outlive the popup.</param>
public sealed class PopupDailySkipCheckModel(IReadOnlyList<DailySkipCheckListItemModel> rows)
    : PopupModel(
        PopupLayer.First,
        [DialogButton.Close, DialogButton.No, DialogButton.Yes],
        [Se.Cancel, Se.Cancel, Se.Decide],
        autoHide: true
    )
{
    public IReadOnlyList<DailySkipCheckListItemModel> Rows => rows;
    public bool IsAttention => rows.Any(row => !row.IsLatestStage);
}
