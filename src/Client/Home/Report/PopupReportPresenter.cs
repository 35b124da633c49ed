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
        SubscribeOnClickItem(report);
        return await base.Show(idx, parent, immediately);
    }

    void SubscribeOnClickItem(PopupReportView report) =>
        report.OnClickListItem.Take(1).Subscribe(row => ShowDetail(report, row.Id).Forget());

    async Task ShowDetail(PopupReportView report, int rewardId)
    {
        var reward = (ReportListItemModel)model.GetRewardList.GetItem(rewardId)!;
        using var item = new ItemModel();
        item.SetIdValue(reward.RewardId)
            .SetTypeValue((int)reward.RewardType)
            .SetPathValue(reward.IllustId)
            .SetNameValue(reward.ItemName)
            .SetDetailValue(reward.Detail)
            .SetRarityValue(reward.Rarity);
        item.SetHaveCount(reward.HaveCount);
        await PopupItemDetailPresenter.Open(item, PopupLayer.Second, report.Gone);
        SubscribeOnClickItem(report);
    }
}
