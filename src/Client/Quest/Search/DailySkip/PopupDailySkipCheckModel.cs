namespace VEM.Quest;

/// <param name="rows">They outlive the popup.</param>
/// <param name="stamina">What they cost together.</param>
public sealed class PopupDailySkipCheckModel(IReadOnlyList<DailySkipCheckListItemModel> rows, int stamina)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
{
    public IReadOnlyList<DailySkipCheckListItemModel> Rows => rows;
    public string Question => stamina > 0 ? $"スタミナを{stamina}消費してスキップします。" : "以下のステージをスキップします。";
    public bool IsAttention => rows.Any(row => !row.IsLatestStage);
}
