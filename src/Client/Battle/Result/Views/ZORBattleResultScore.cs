namespace VEM.Battle;

/// <summary>One row of a score: what it is given for, the amount, and the points.</summary>
[FromTemplate]
public sealed class ZORBattleResultScore : Component
{
    [FromTemplate(Optional = true)]
    VEMTextLabel? scoreText;

    VEMTextLabel scoreValue = null!;
    VEMTextLabel scorePoint = null!;

    /// <param name="row">The data of the row; null for a battle that was never played.</param>
    public void Initialize(BattleEndScoreDetailEntity? row)
    {
        scoreText?.SetText(row is null ? "" : ScoreTexts.TitleOf(row));
        scoreValue.SetText(row is null ? "-" : ScoreTexts.ValueOf(row));
        scorePoint.SetText($"{row?.point ?? 0}pt");
    }
}
