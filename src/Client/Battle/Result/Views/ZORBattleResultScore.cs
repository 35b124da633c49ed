namespace VEM.Battle;

/// <summary>One row of a score: its topic, the amount, and the points.</summary>
public sealed class ZORBattleResultScore : Component
{
    [FromTemplate(Optional = true)]
    VEMTextLabel? scoreText;

    [FromTemplate]
    VEMTextLabel scoreValue = null!;

    [FromTemplate]
    VEMTextLabel scorePoint = null!;

    /// <param name="row">Null for a battle that was never played.</param>
    public void Initialize(BattleEndScoreDetailEntity? row)
    {
        scoreText?.SetText(row is null ? "" : ScoreTexts.TitleOf(row));
        scoreValue.SetText(row is null ? "-" : ScoreTexts.ValueOf(row));
        scorePoint.SetText($"{row?.point ?? 0}pt");
    }
}
