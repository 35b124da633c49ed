namespace VEM.Battle;

[FromTemplate]
public sealed class ZORBattleMenuSoloRaidRoundScore : Component
{
    VEMTextLabel round = null!;
    VEMTextLabel score = null!;
    SceneObject select = null!;

    /// <summary>Fills one row for each round, and hides the others.</summary>
    /// <param name="nowRound">The round that is highlighted, counted from 1.</param>
    public static void SetAll(ZORBattleMenuSoloRaidRoundScore[] rows, int[] scores, int nowRound)
    {
        foreach (var (i, row) in rows.Index())
        {
            row.Object.SetActive(i < scores.Length);
            row.round.SetText($"ROUND{i + 1}");
            row.score.SetText(scores.ElementAtOrDefault(i) is > 0 and var points ? $"{points}" : "-");
            row.select.SetActive(i + 1 == nowRound);
        }
    }
}
