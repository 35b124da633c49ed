namespace VEM.Battle;

/// <summary>The rounds of a solo raid with their total, and the player's position in the ranking.</summary>
[FromTemplate]
public sealed class ResultRounds : Component
{
    public TimelinePlayer Timeline = null!;
    ZORBattleMenuSoloRaidRoundScore[] rounds = [];
    VEMTextLabel total = null!;
    VEMTextLabel formerRanking = null!;
    SoloRaidEventSpriteRanking ranking = null!;

    public void Show(BattleEndBattleResultDataEntity result)
    {
        ZORBattleMenuSoloRaidRoundScore.SetAll(rounds, [.. result.wave_score_list.Select(round => round.score)], nowRound: 0);
        total.SetText($"{result.wave_score_list.Take(rounds.Length).Sum(round => (long)round.score)}");
        formerRanking.Object.SetActive(result.before_ranking.Length > 0 && result.before_ranking != result.after_ranking);
        formerRanking.SetText(result.before_ranking);
        ranking.UpdateRanking(result.after_ranking);
        Object.SetActive(true);
    }
}
