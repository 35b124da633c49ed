namespace VEM.Quest;

public sealed class PopupDailySkipCheckView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel questionText = null!;

    [FromTemplate]
    ListView stageList = null!;

    [FromTemplate]
    SceneObject attentionText = null!;

    public override Task UpdateView(IModel model)
    {
        var check = (PopupDailySkipCheckModel)model;
        var rows = new ListModel();
        rows.SetListItems([.. check.Rows]);
        questionText.SetText(check.Question);
        stageList.Initialize(rows);
        FitWindow(stageList);
        attentionText.SetActive(check.IsAttention);
        return base.UpdateView(model);
    }
}
