using System.Text.Json.Nodes;

namespace VEM.Server.Tests;

/// <summary>A valid request with one value changed.</summary>
/// <param name="NamesTheSame">Whether all ids are still the original ones, so that the price must be the same.</param>
sealed record Twist(Errand Errand, bool NamesTheSame);

/// <summary>Changes the fields of a request, one at a time: to negative, zero, huge, repeated and foreign values.</summary>
/// <param name="foreign">Returns ids that a field with this name could contain: those of other things, kinds and accounts.</param>
sealed class Twists(Func<string, IEnumerable<string>> foreign)
{
    const int LongList = 300;

    // The number 2^30 + 1 finds overflows: in 32 bits, four times this number is only 4.
    static readonly long[] numbers = [-1, 0, 2, 999, (1 << 30) + 1, int.MaxValue, int.MinValue, long.MaxValue, long.MinValue];
    static readonly string[] texts = ["", "0", "-1", "99999999999999999999", "\\", "\0\n'\"", new('あ', 10_000)];

    public IEnumerable<Twist> Of(Errand good) =>
        Of(good.Body, field: "").Select(each => new Twist(good with { Body = each.Value!.AsObject() }, each.NamesTheSame));

    IEnumerable<(JsonNode? Value, bool NamesTheSame)> Of(JsonNode? node, string field) =>
        node switch
        {
            JsonObject record => from each in record
            from twist in Of(each.Value, each.Key)
            select (With(record, each.Key, twist.Value), twist.NamesTheSame),
            JsonArray list => Of(list, field),
            _ => Others(node, field).Select(value => ((JsonNode?)value, Sightings.IdIn(field) is null)),
        };

    IEnumerable<(JsonNode? Value, bool NamesTheSame)> Of(JsonArray list, string field)
    {
        yield return (List([]), true);
        yield return (List([.. list, .. list]), true);
        yield return (List(Enumerable.Repeat(list.FirstOrDefault(), LongList)), true);
        yield return (List([.. list, null]), true);
        foreach (var (value, namesTheSame) in Of(list.LastOrDefault(), field))
            yield return (List([.. list.SkipLast(1), value]), namesTheSame);
    }

    IEnumerable<JsonNode> Others(JsonNode? value, string field)
    {
        IEnumerable<string> ids = Sightings.IdIn(field) is { } id ? foreign(id) : [];
        // The protocol also accepts numbers that are written as text.
        return value?.GetValueKind() == System.Text.Json.JsonValueKind.String
            ? texts.Concat(ids).Select(text => (JsonNode)text)
            : [.. numbers.Select(number => (JsonNode)number), .. ids.Select(text => (JsonNode)text)];
    }

    static JsonArray List(IEnumerable<JsonNode?> values) => [.. values.Select(value => value?.DeepClone())];

    static JsonNode? With(JsonObject record, string field, JsonNode? value)
    {
        JsonNode copy = record.DeepClone();
        copy[field] = value;
        return copy;
    }
}
