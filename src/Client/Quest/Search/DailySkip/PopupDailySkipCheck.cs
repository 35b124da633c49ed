namespace VEM.Quest;

/// <param name="rows">The stages that will be skipped. The caller still uses them after the popup has closed.</param>
/// <param name="stamina">The stamina that all skipped stages cost together.</param>
public sealed class PopupDailySkipCheckModel(IReadOnlyList<DailySkipCheckListItemModel> rows, int stamina)
    : PopupModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
{
    public IReadOnlyList<DailySkipCheckListItemModel> Rows => rows;
    public string Question => stamina > 0 ? $"スタミナを{stamina}消費してスキップします。" : "以下のステージをスキップします。";
    public bool IsAttention => rows.Any(row => !row.IsLatestStage);
}

[FromTemplate]
public sealed class PopupDailySkipCheckView : PopupViewBase
{
    VEMTextLabel questionText = null!;
    ListView stageList = null!;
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

/// <summary>Asks for confirmation before the daily skip runs.</summary>
public sealed class PopupDailySkipCheckPresenter()
    : PopupPresenterBase<PopupDailySkipCheckModel, PopupDailySkipCheckView>(
        "Assets/Prefabs/Popup/Quest/DailySkip/PopupDailySkipCheck.prefab"
    );
