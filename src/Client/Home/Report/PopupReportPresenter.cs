namespace VEM.Home;

/// <summary>Lists what a report has brought; a touch tells more about it.</summary>
public sealed class PopupReportPresenter()
    : PopupPresenterBase<PopupReportModel, PopupReportView>("Assets/Prefabs/Popup/Home/Report/PopupReport.prefab")
{
    protected override async Task Setup(PopupReportModel model, PopupReportView report)
    {
        await report.UpdateView(model);
        On(report.OnClickListItem, touch => OpenRewardDetail(RewardListItemModel.Touched(model.GetRewardList, touch)), Se.Select);
    }
}
