/*
 * Shows the rewards of an activity report in a popup. HomeReports fills the model through
 * InjectData and then asks the presenter, whose Setup lets the view take over the model's reward
 * list before it listens for taps. A tapped row is looked up in that same list to open its
 * details.
 */
namespace VEM.Home;

/// <summary>The buttons of the report popup.</summary>
public enum PopupReportButtons
{
    Close = 0,
    CloseBtn = 1,
}

/// <summary>The rewards of an activity report.</summary>
public sealed class PopupReportModel(PopupLayer layer, bool autoHide) : PopupModel(layer, PopupButtons.CrossAndClose, autoHide)
{
    public int MaxRewardRank { get; private set; }
    public ListModel GetRewardList { get; } = new(CustomeEventType.Click);
    public override bool IsShownOnce => true;

    /// <summary>
    /// Call this before the popup is shown, because the view takes the list during Setup; until
    /// then the rank is 0.
    /// </summary>
    public void InjectData(HomeReportResultEntity report)
    {
        MaxRewardRank = report.max_reward_rank;
        GetRewardList.SetListItems(RewardListItemModel.Rows(report.get_reward_list));
    }
}

[FromTemplate]
public sealed class PopupReportView : PopupViewBase
{
    ListView listView = null!;

    public Observable<CustomEventData> OnClickListItem => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((PopupReportModel)model).GetRewardList);
        // Follows Initialize, so the list view already has its rows' model when the window is
        // fitted.
        FitWindow(listView);
        return base.UpdateView(model);
    }
}

/// <summary>Shows the rewards of an activity report. A tap on one opens its details.</summary>
public sealed class PopupReportPresenter()
    : PopupPresenterBase<PopupReportModel, PopupReportView>("Assets/Prefabs/Popup/Home/Report/PopupReport.prefab")
{
    protected override async Task Setup(PopupReportModel model, PopupReportView report)
    {
        await report.UpdateView(model);
        On(report.OnClickListItem, touch => OpenRewardDetail(RewardListItemModel.Touched(model.GetRewardList, touch)), Se.Select);
    }
}
