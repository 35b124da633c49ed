namespace VEM.Events;

public static class RoundScores
{
    public static long Total(this SoloRaidRoundScoreEntity[] rounds) => rounds.Sum(round => (long)round.score);

    public static string Points(long score) => score > 0 ? $"{score}PT" : "－PT";
}
