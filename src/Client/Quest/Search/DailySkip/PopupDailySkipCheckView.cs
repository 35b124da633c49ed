namespace VEM.Quest;

public sealed class PopupDailySkipCheckView : PopupViewBase
{
    [FromTemplate]
    ListView stageList = null!;

    [FromTemplate]
    SceneObject attentionText = null!;

    public override Task UpdateView(IModel model)
    {
        var check = (PopupDailySkipCheckModel)model;
        var rows = new ListModel();
        rows.SetListItems([.. check.Rows]);
        stageList.Initialize(rows);
        FitWindow(stageList);
        attentionText.SetActive(check.IsAttention);
        return base.UpdateView(model);
    }
}
