using System.Globalization;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>A number in a row: <c>3</c>, <c>25%</c>, growing as in <c>180..260%</c>, or <c>1.5x</c> the norm of an enemy's level.</summary>
sealed partial record Amount(decimal First, decimal Last, string Sign)
{
    public const string Percent = "%";
    const string TimesNorm = "x";

    /// <param name="isPercent">Whether the value must be a percentage. A missing or wrong sign would change it by a factor of 100.</param>
    public static Amount Parse(string text, bool isPercent)
    {
        Match match = Shape().Match(text);
        if (!match.Success || (match.Groups["sign"].Value == Percent) != isPercent)
            throw new FormatException($"{text} is no {(isPercent ? "percentage" : "plain number")}.");
        decimal[] ends = [.. match.Groups["end"].Captures.Select(end => decimal.Parse(end.Value, CultureInfo.InvariantCulture))];
        return new Amount(ends[0], ends[^1], match.Groups["sign"].Value);
    }

    /// <param name="scale">How many units of the protocol there are for one written unit.</param>
    public Value At(Strength strength, int scale)
    {
        // Values for the levels between have as many decimals as the written ones.
        decimal amount = Math.Round(
            First + (Last - First) * strength.Progress,
            Math.Max(First.Scale, Last.Scale),
            MidpointRounding.AwayFromZero
        );
        if (Sign == TimesNorm)
            amount =
                strength.NormAttack > 0
                    ? Math.Round(amount * strength.NormAttack)
                    : throw new InvalidDataException($"Only an enemy's skill can say {amount}x.");
        return new Value((int)(amount * scale), amount.ToString("0.##", CultureInfo.InvariantCulture) + (Sign == Percent ? Percent : ""));
    }

    [GeneratedRegex(@"^(?<end>\d+(\.\d+)?)(\.\.(?<end>\d+(\.\d+)?))?(?<sign>[%x]?)$")]
    private static partial Regex Shape();
}
