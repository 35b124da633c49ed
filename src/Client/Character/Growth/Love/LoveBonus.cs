namespace VEM.Character;

/// <summary>The total bonuses of one or several love levels.</summary>
/// <param name="Hp">The bonus in percent, like <paramref name="Attack"/>.</param>
/// <param name="Critical">The bonus in hundredths of a percent.</param>
public sealed record LoveBonus(int Hp, int Attack, int Critical, string[] Episodes, string[] Voices)
{
    /// <summary>One line for each status value that rises.</summary>
    public IEnumerable<string> StatusLines
    {
        get
        {
            if (Hp > 0)
                yield return $"HP+{Hp}%";
            if (Attack > 0)
                yield return $"ATK+{Attack}%";
            if (Critical > 0)
                yield return FormattableString.Invariant($"クリティカル+{Critical / 100m}%");
        }
    }

    public static LoveBonus Of(params IEnumerable<LoveLvListEntity> levels) =>
        new(
            levels.Sum(level => level.status.hp_bonus_rate),
            levels.Sum(level => level.status.attack_bonus_rate),
            levels.Sum(level => level.status.critical_bonus_rate),
            [.. levels.SelectMany(level => level.unlock_adv_list).Select(episode => episode.adv_name)],
            [.. levels.SelectMany(level => level.unlock_voice_list).Select(voice => voice.voice_name)]
        );
}
