namespace VEM.Home;

/// <summary>Lists what a report has brought; a touch tells more about it.</summary>
public sealed class PopupReportPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/Report/PopupReport.prefab";

    new PopupReportModel model => (PopupReportModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupReportView>(TemplatePath, parent) is not { } report)
            return null;
        report.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await report.UpdateView(model);
        On(report.OnClickListItem, touch => OpenRewardDetail(RewardListItemModel.Touched(model.GetRewardList, touch)), Se.Select);
        return await base.Show(idx, parent, immediately);
    }
}
