using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A battle with the client's report of it. The report's figures are kept within reason before they count.</summary>
public sealed record EndedBattle(OpenBattle Start, BattleEndRequestEntity Report)
{
    const int CountsASecond = 6;
    const int SecondsForBonus = 180;
    const long MostDamage = 999_999_999_999;

    /// <summary>The wire's <c>condition_type</c> of a score's row.</summary>
    enum Row
    {
        Win = 1,
        Time = 2,
        HpLeft = 3,
        MostRush = 4,
        MostDamage = 5,
        RocketStart = 6,
        OverKill = 9,
    }

    BattleEndBattleDataEntity Figures => Report.battle_data;
    BattleEndWaveResultEntity[] Waves => Figures.wave_result;

    /// <summary>A damage challenge is won by whoever fights it to its end, be it the end of the time or of the team: its steps pay.</summary>
    public bool IsWon =>
        Report.is_retire == 0
        && (
            Start.Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge
            || (Figures.player_team_hp > 0 && (Start.Mode == BattleMode.DamageAttack || AreAllBeaten))
        );

    /// <summary>Where each enemy has HP of its own, the side's says nothing.</summary>
    bool AreAllBeaten =>
        Waves.Length == Start.Enemies.Length
        && (Start.Mode == BattleMode.DefeatAttack ? Waves[^1].defeat_count >= Start.Enemies[^1] : Waves[^1].enemy_team_hp <= 0);

    /// <summary>What the last wave has left; null when the battle has not come so far.</summary>
    public long? LastWaveHp => Waves.Length == Start.Enemies.Length ? Waves[^1].enemy_team_hp : null;

    /// <summary>Dealt to the enemies of all waves: each wave's figure runs on from those before it.</summary>
    public long Damage => Math.Clamp(Waves.Take(Start.Enemies.Length).LastOrDefault()?.total_damage ?? 0, 0, MostDamage);

    /// <summary>The report only asks what a win would score; the battle stays open for the one that fixes it.</summary>
    public bool IsPreview => Start.IsScored && Report.is_score_result > 0 && IsWon;

    public Victory Victory =>
        new(
            (int)(Math.Clamp(Figures.player_team_hp, 0, Start.TeamHp) * 100 / Start.TeamHp),
            Waves.Sum(wave => (long)Math.Max(1, wave.turn))
        );

    /// <summary>What a row of a score is called where the server names it, as on a trophy.</summary>
    public static string TitleOf(BattleEndScoreDetailEntity row) =>
        (Row)row.condition_type switch
        {
            Row.Win => "クリア",
            Row.Time => "クリアタイム",
            Row.HpLeft => "残りHP",
            Row.MostRush => "最大ラッシュ",
            Row.MostDamage => "最大ダメージ",
            Row.RocketStart => "ロケットスタート",
            _ => "オーバーキル",
        };

    public BattleEndScoreDetailEntity[] ScoreRows()
    {
        long counts = Victory.Counts;
        return
        [
            Score(Row.Win, -1, IsWon ? 3000 : 0),
            // Shown as on the battle's clock, where a count is a second.
            Score(Row.Time, counts, IsWon ? 10 * (SecondsForBonus - counts / CountsASecond) : 0),
            Score(Row.HpLeft, Victory.HpLeft, 20 * Victory.HpLeft),
            Score(Row.MostRush, Figures.max_rush, 30L * Figures.max_rush),
            Score(Row.MostDamage, Figures.max_turn_damage, Figures.max_turn_damage / 10),
            Score(Row.RocketStart, Math.Clamp(Figures.rocket_start_qte, 0, 3), 100 * Math.Clamp(Figures.rocket_start_qte, 0, 3)),
            Score(Row.OverKill, Figures.over_kill_damage, Figures.over_kill_damage / 10),
        ];

        static BattleEndScoreDetailEntity Score(Row row, long value, long points) =>
            new()
            {
                condition_type = (int)row,
                condition_value = value,
                point = (int)Math.Clamp(points, 0, 9999),
            };
    }
}
