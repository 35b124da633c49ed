namespace VEM.Quest;

/// <summary>The paths of the pictures for the kinds of patrol and practice, and for the quests of single attributes.</summary>
public static class SearchQuestPlates
{
    const int QuestsPerKind = 100;

    static readonly string[] attributes = ["flame", "water", "thunder", "light", "darkness"];

    /// <param name="id">The id of a kind or a quest.</param>
    /// <returns>Null for an unknown id.</returns>
    public static string? PathOf(int id)
    {
        string? name = id > (int)SearchQuestType.PracticeSkip ? Attribute("upper limit", id % QuestsPerKind) : NameOf((SearchQuestType)id);
        return name is null ? null : $"Assets/Sprites/Quest/btn_quest_plate_{name}.png";
    }

    /// <summary>Returns the path of the small picture that the daily skip shows.</summary>
    /// <returns>Null for an unknown kind or quest.</returns>
    public static string? IconOf(SearchQuestType kind, int questNo)
    {
        string? name = kind == SearchQuestType.Limit ? Attribute("upper-limit", questNo) : NameOf(kind);
        return name is null ? null : $"Assets/Sprites/Quest/DailySkip/quest_plate_icon_{name}.png";
    }

    static string? Attribute(string prefix, int questNo) =>
        attributes.ElementAtOrDefault(questNo - 1) is { } name ? $"{prefix}_{name}" : null;

    static string? NameOf(SearchQuestType kind) =>
        kind switch
        {
            SearchQuestType.Exp => "exp_point",
            SearchQuestType.Money => "lux",
            SearchQuestType.Limit => "upper limit",
            SearchQuestType.Skil => "skill",
            SearchQuestType.Equep => "equipment",
            SearchQuestType.Enchant => "enchantment",
            SearchQuestType.PatrolSkip => "skip_A",
            SearchQuestType.PracticeSkip => "skip_B",
            _ => null,
        };
}
