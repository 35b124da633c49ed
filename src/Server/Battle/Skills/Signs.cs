/*
 * Derives icon numbers from the order of signs in the recipes, so moving an entry there renumbers
 * the icons after it. Skill icons combine the place of their kind with that of their sign, while
 * awakenings and fields use the sign's place alone.
 */
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>The numbers of the icons that <c>content/Recipes/Signs</c> draws, by the names of their signs.</summary>
static class Signs
{
    sealed record Recipes(OrderedDictionary<string, string[]>? Skills = null, string[]? Awakenings = null);

    const int PerKind = 100;
    const int FirstBlessing = 1000;

    /// <summary>
    /// Exactly one recipe file may define skills, since Single throws otherwise.
    /// </summary>
    static readonly Recipes recipes = Tables.ReadRecipes<Recipes>("Signs").Single(file => file.Skills is not null);

    /// <summary>
    /// The second sign of the first kind gives 1 * 100 + 2 = 102. An unknown kind has no signs, so
    /// Number throws.
    /// </summary>
    public static int OfSkill(string kind, string sign) =>
        (recipes.Skills!.IndexOf(kind) + 1) * PerKind + Number(recipes.Skills.GetValueOrDefault(kind), sign);

    public static int OfAwakening(string sign) => Number(recipes.Awakenings, sign);

    public static int OfField(string sign, bool isBlessing) =>
        isBlessing ? FirstBlessing + Number(recipes.Skills!["up"], sign) : Number(recipes.Skills!["down"], sign);

    /// <summary>
    /// Counts from 1.
    /// </summary>
    static int Number(string[]? signs, string sign) =>
        Array.IndexOf(signs ?? [], sign) is var index and >= 0
            ? index + 1
            : throw new FormatException($"No such icon is drawn with the sign {sign}.");
}

/// <summary>A skill's icon by kind and sign, such as <c>strike/sword</c>.</summary>
[JsonConverter(typeof(WrittenConverter))]
public sealed record SkillIcon(string Kind, int Number) : IWritten<SkillIcon>
{
    public static SkillIcon Parse(string line) =>
        line.Split('/') is [var kind, var sign]
            ? new SkillIcon(kind, Signs.OfSkill(kind, sign))
            : throw new FormatException("An icon is a kind and a sign.");
}
