namespace VEM.Quest;

/// <summary>The pictures of the kinds of patrol and practice, and of the attributes' quests.</summary>
public static class SearchQuestPlates
{
    const int QuestsPerKind = 100;

    static readonly string[] attributes = ["flame", "water", "thunder", "light", "darkness"];

    /// <param name="id">Of a kind or of a quest.</param>
    /// <returns>Null for an unknown one.</returns>
    public static string? PathOf(int id)
    {
        string? name = id > (int)SearchQuestType.PracticeSkip ? Attribute("upper limit", id % QuestsPerKind) : NameOf((SearchQuestType)id);
        return name is null ? null : $"Assets/Sprites/Quest/btn_quest_plate_{name}.png";
    }

    /// <summary>The small picture in the all-skip.</summary>
    /// <returns>Null for an unknown one.</returns>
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
