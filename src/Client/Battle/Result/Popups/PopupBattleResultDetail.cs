namespace VEM.Battle;

/// <summary>The rows of a score below their total. The template for comparisons has a second column for the best score.</summary>
[FromTemplate]
public sealed class PopupBattleResultDetail : PopupDialogView
{
    VEMTextLabel stageScore = null!;
    SceneObject rows = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bestScore;

    /// <summary>The template of a line. It contains the row of this battle and, in comparisons, the row of the best one.</summary>
    public Template ScoreObject { get; set; } = null!;

    public override Task UpdateView(IModel model)
    {
        var score = (PopupBattleResultDetailModel)model;
        stageScore.SetText($"{score.StageScore}");
        bestScore?.SetText($"{score.DataList.Sum(row => Math.Max(0, row.point))}");
        foreach (var (i, row) in (score.NowDataList ?? score.DataList).Index())
        {
            ZORBattleResultScore[] columns = [.. ScoreObject.Instantiate(rows).GetAllInChildren<ZORBattleResultScore>()];
            columns[0].Initialize(row);
            columns.ElementAtOrDefault(1)?.Initialize(score.DataList.ElementAtOrDefault(i));
        }
        return base.UpdateView(model);
    }
}
