using Xunit;

namespace VEM.Network.Domain.Tests;

public sealed class DuplicateTests
{
    /// <summary>Records that have the same fields although they mean different things, each with the reason.</summary>
    static readonly Dictionary<string, string> reasons = new()
    {
        ["BattleEndRetryCostItemDataEntity, StampedeCostItemDataEntity"] = "item 0 of a stampede's stage stands for stamina",
        ["DebugCampListStageEntity, DebugMainQuestEntity"] = "stages of quests that share nothing else",
    };

    /// <summary>
    /// Two records with the same fields should be one record, unless they mean different things. Requests and answers are left out, because
    /// they are named after their endpoints.
    /// </summary>
    [Fact]
    public void No_two_records_say_the_same_without_a_reason()
    {
        Type[] sent = [.. Records.Requests, .. Records.Answers];
        IEnumerable<string> alike = typeof(RecordsAttribute)
            .Assembly.GetTypes()
            .Where(type => type.IsPublic && !sent.Contains(type) && Records.DeclaredFields(type).Any())
            .Where(type => Records.Fields(type).Length > 1)
            .GroupBy(type => string.Join(", ", Records.Fields(type).Select(field => $"{field.FieldType.Name} {field.Name}").Order()))
            .Where(group => group.Count() > 1)
            .Select(group => string.Join(", ", group.Select(type => type.Name).Order()));

        Assert.Equal(reasons.Keys.Order(), alike.Order());
    }
}
