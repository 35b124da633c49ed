using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A battle with the client's report. Values in the report are limited to what is possible.</summary>
public sealed record BattleReport(OpenBattle Start, BattleEndRequestEntity Report)
{
    const int CountsASecond = 6;
    const int SecondsForBonus = 180;
    const long MostDamage = 999_999_999_999;

    /// <summary>The rows of a score. The numbers are the protocol's <c>condition_type</c>.</summary>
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

    /// <summary>
    /// Whether the battle counts as won. A damage challenge does if it was fought until the time was over or the team was beaten, because
    /// its rewards depend on the damage.
    /// </summary>
    public bool IsWon =>
        Report.is_retire == 0
        && (
            Start.Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge
            || (Figures.player_team_hp > 0 && (Start.Mode == BattleMode.DamageAttack || AreAllBeaten))
        );

    /// <summary>
    /// Whether all enemies are beaten. If each has HP of its own, the beaten ones are counted, because then the team's HP say nothing.
    /// </summary>
    bool AreAllBeaten =>
        Waves.Length == Start.Enemies.Length
        && (Start.Mode == BattleMode.DefeatAttack ? Waves[^1].defeat_count >= Start.Enemies[^1] : Waves[^1].enemy_team_hp <= 0);

    /// <summary>The remaining HP of the last wave; null if it wasn't reached.</summary>
    public long? LastWaveHp => Waves.Length == Start.Enemies.Length ? Waves[^1].enemy_team_hp : null;

    /// <summary>The damage to the enemies of all waves. The value of each wave includes the earlier ones.</summary>
    public long Damage => Math.Clamp(Waves.Take(Start.Enemies.Length).LastOrDefault()?.total_damage ?? 0, 0, MostDamage);

    /// <summary>Whether the report only asks for the score of a win. The battle stays open until a second report confirms it.</summary>
    public bool IsPreview => Start.IsScored && Report.is_score_result.IsSet() && IsWon;

    /// <summary>What missions can count of the battle.</summary>
    public IEnumerable<(DeedKind Kind, int Count)> Deeds =>
        ((DeedKind, int)[])
            [
                (DeedKind.UnisonPlayed, Figures.unison_attack_count),
                (DeedKind.RumbleWon, Figures.rumble_win_count),
                (DeedKind.TeamCharged, Figures.charge_count),
                (DeedKind.WeaknessHit, Figures.weak_attack_count),
                (DeedKind.GaugeBroken, Figures.break_count),
                (DeedKind.SisterSkillUsed, Figures.sister_skill_count),
            ];

    public Victory Victory =>
        new(
            (int)(Math.Clamp(Figures.player_team_hp, 0, Start.TeamHp) * 100 / Start.TeamHp),
            Waves.Sum(wave => (long)Math.Max(1, wave.turn))
        );

    /// <summary>The name of a score's row, where the server provides it, as on trophies.</summary>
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
            // The value is in CT: the client shows each as a second, as on the battle's clock.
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
