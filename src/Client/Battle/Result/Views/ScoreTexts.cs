namespace VEM.Battle;

/// <summary>What the rows of a score are given for.</summary>
public enum ResultDetailConditionType
{
    None = 0,
    BattleWin = 1,
    TimeBouns = 2,
    HpBouns = 3,
    MaxRush = 4,
    MaxDamage = 5,
    RoketStart = 6,
    GoodTap = 7,
    PerfectTap = 8,
    OverKill = 9,
    TotalDefeatNum = 10,
    ClearWave = 11,
    HpValueBonus = 12,
    TotalDamage = 13,
    ChallengeCount = 14,
    MaxUnisonCount = 15,
    RumbleWin = 16,
    BreakCount = 17,
    ActCount = 18,
}

/// <summary>The texts for the rows of a score.</summary>
static class ScoreTexts
{
    public const int NoValue = -1;

    static readonly string[] titles =
    [
        "",
        "バトル勝利",
        "TIMEボーナス",
        "HPボーナス",
        "MAXラッシュ",
        "MAXダメージ",
        "ロケットスタート",
        "GOODタップ",
        "PERFECTタップ",
        "オーバーキル",
        "累計撃破数",
        "クリアWAVE数",
        "HPボーナス",
        "TOTALダメージ",
        "挑戦回数",
        "最大ユニゾン参加数",
        "ランブル勝利数",
        "BREAK回数",
        "行動回数",
    ];
    static readonly string[] timings = ["-", "OK", "GOOD", "PERFECT"];

    public static string TitleOf(BattleEndScoreDetailEntity row) => titles.ElementAtOrDefault(row.condition_type) ?? "";

    public static string ValueOf(BattleEndScoreDetailEntity row) =>
        ((ResultDetailConditionType)row.condition_type, row.condition_value) switch
        {
            (_, NoValue) or (ResultDetailConditionType.BattleWin, _) => "-",
            (ResultDetailConditionType.TimeBouns, var seconds) => $"{seconds / 60:D2}:{seconds % 60:D2}",
            (ResultDetailConditionType.HpBouns, var percent) => $"{percent}%",
            (ResultDetailConditionType.RoketStart, var timing) => timings[Math.Clamp(timing, 0, timings.Length - 1)],
            (_, var value) => $"{value}",
        };
}
