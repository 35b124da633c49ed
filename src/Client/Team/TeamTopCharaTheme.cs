using System.Globalization;

namespace VEM.Team;

/// <summary>The bonuses that a theme event gives a character, one small mark each.</summary>
public sealed class TeamTopCharaTheme : Component
{
    const int AttackBonus = 1;
    const int HpBonus = 2;

    /// <summary>The marks that were created so far. Those that aren't needed are hidden.</summary>
    readonly List<TeamTopCharaThemeEffect> marks = [];

    [FromTemplate]
    Template themeEffectObj = null!;

    public void SetEffect(IEnumerable<ThemeEventBuffEntity>? effects)
    {
        ThemeEventBuffEntity[] bonuses = [.. (effects ?? []).Where(effect => effect.effect_value > 0)];
        while (marks.Count < bonuses.Length)
            marks.Add(themeEffectObj.Instantiate<TeamTopCharaThemeEffect>(Object));
        foreach (var (place, mark) in marks.Index())
            mark.Object.SetActive(place < bonuses.Length);
        foreach (var (bonus, mark) in bonuses.Zip(marks))
            mark.SetText(Title(bonus.effect_type), Amount(bonus));
        Object.SetActive(bonuses.Length > 0);
    }

    /// <summary>Hides the bonuses, for icons that show an event's rate instead.</summary>
    public void Hide() => Object.SetActive(false);

    /// <summary>Returns the bonuses as one line of text.</summary>
    public static string Describe(IEnumerable<ThemeEventBuffEntity> bonuses) =>
        string.Join("・", bonuses.Select(bonus => $"{Title(bonus.effect_type)} {Amount(bonus)}"));

    static string Amount(ThemeEventBuffEntity bonus) => string.Create(CultureInfo.InvariantCulture, $"+{bonus.effect_value / 100f}%");

    static string Title(int effectType) =>
        effectType switch
        {
            AttackBonus => TextManager.GetText(TextType.CHARA_PARAM_ATK),
            HpBonus => TextManager.GetText(TextType.CHARA_PARAM_HP),
            _ => "",
        };
}
