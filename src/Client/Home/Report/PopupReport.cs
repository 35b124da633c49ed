namespace VEM.Home;

/// <summary>The buttons of the report, by position.</summary>
public enum PopupReportButtons
{
    Close = 0,
    CloseBtn = 1,
}

/// <summary>What a report has brought.</summary>
public sealed class PopupReportModel(PopupLayer layer, bool autoHide) : PopupModel(layer, PopupButtons.CrossAndClose, autoHide)
{
    public int MaxRewardRank { get; private set; }
    public ListModel GetRewardList { get; } = new(CustomeEventType.Click);

    public void InjectData(HomeReportResultEntity report)
    {
        MaxRewardRank = report.max_reward_rank;
        GetRewardList.SetListItems(RewardListItemModel.Rows(report.get_reward_list));
    }

    public override void Dispose()
    {
        GetRewardList.Dispose();
        base.Dispose();
    }
}
