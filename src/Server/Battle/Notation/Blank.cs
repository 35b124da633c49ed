using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>
/// A placeholder for a value in a glossary's text. <c>{power@1%}</c> has the name power, is the protocol's first value, and needs a
/// percentage.
/// </summary>
/// <param name="Slots">The protocol's values that it sets, from 1. A group of units sets two: its kind, then its number.</param>
/// <param name="Default">The protocol's number if the row doesn't specify the value. Without a default, the value is required.</param>
sealed partial record Blank(string Name, int[] Slots, string Unit, int? Default)
{
    /// <summary>In the protocol, percentages and some gains are in hundredths.</summary>
    const int Hundredths = 100;

    /// <summary>The unit of amounts that measure the blows of the player's team, so that an encounter's might must not change them.</summary>
    const string Blow = ":blow";

    public bool TakesWords => Unit == "" && Nouns.IsWord(Name);

    public static Blank Of(Match match) =>
        new(
            match.Groups["name"].Value,
            [.. match.Groups["slots"].Value.Split(',').Select(int.Parse)],
            match.Groups["unit"].Value,
            match.Groups["default"].Success ? int.Parse(match.Groups["default"].Value) : null
        );

    /// <param name="written">Null if the row doesn't specify the value.</param>
    public Func<Strength, Value> Read(string? written)
    {
        if (written is null)
            return Default is { } number ? _ => new Value(number, $"{number}") : throw new FormatException($"It does not say its {Name}.");
        if (TakesWords)
        {
            Value value = Nouns.Read(Name, written);
            return _ => value;
        }
        Amount amount = Amount.Parse(written, isPercent: Unit == Amount.Percent);
        return Unit == Blow
            ? strength => amount.At(strength with { NormAttack = strength.EvenAttack }, scale: 1)
            : strength => amount.At(strength, Unit == "" ? 1 : Hundredths);
    }

    public void Fill(int[] numbers, Value value)
    {
        foreach (int slot in Slots)
            numbers[slot] = value.Number;
        if (Nouns.IsGroup(Name))
            numbers[Slots[0]] = value.Grouping;
    }

    [GeneratedRegex(@"\{(?<name>\w+)@(?<slots>[\d,]+)(?<unit>%|:hundredths|:blow)?(=(?<default>\d+))?\}")]
    public static partial Regex Shape();
}
