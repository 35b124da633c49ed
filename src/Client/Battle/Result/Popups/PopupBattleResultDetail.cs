namespace VEM.Battle;

/// <summary>
/// The details of a score: the total and its single rows. The template for comparisons has a second column for the best score.
/// </summary>
[FromTemplate]
public sealed class PopupBattleResultDetail : PopupDialogView
{
    VEMTextLabel stageScore = null!;
    SceneObject rows = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bestScore;

    /// <summary>
    /// The template of a line. It contains a row of this battle's score and, in comparisons, the same row of the best score.
    /// </summary>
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
