/*
 * Turns a pair of status values into rich text: the overload with a TeamStatusType picks the pair
 * and its unit, and the private helpers append the coloured change.
 */
using System.Globalization;

namespace VEM.Character;

/// <summary>Formats a status value that changes: the present value, followed by the gain or loss in colour.</summary>
public static class StatusChange
{
    internal const string GainColor = "#0c9442";
    const string LossColor = "#d8283c";

    public static string Text(TeamStatusType type, StatusModel now, StatusModel after) =>
        type switch
        {
            TeamStatusType.Hp => Text(now.Hp, after.Hp),
            TeamStatusType.Ex => Text(now.InitExGauge, after.InitExGauge),
            TeamStatusType.Wait => WaitText(now, after) + "<size=-4>CT</size>",
            TeamStatusType.Attack => Text(now.Attack, after.Attack),
            TeamStatusType.Critical => Text(now.Critical, after.Critical, format: Hundredths) + "<size=-4>%</size>",
            TeamStatusType.RecoverEx => Text(now.RecoverEx, after.RecoverEx),
            _ => Text(now.Weight, after.Weight),
        };

    public static string Text(long now, long after) => Text(now, after, value => $"{value}");

    /// <summary>
    /// Equal values give just the number. A loss gets its minus sign from the formatted difference,
    /// so only a gain needs a sign added: critical 1250 to 1300 gives 12.50 and +0.50, and the
    /// reverse gives 13.00 and -0.50.
    /// </summary>
    static string Text(long now, long after, Func<long, string> format) =>
        now == after ? format(now) : $"{format(now)} {Colored((after > now ? "+" : "") + format(after - now), isGain: after > now)}";

    /// <summary>Formats the wait. Unlike the other values, it is a range, and a lower one is better.</summary>
    static string WaitText(StatusModel now, StatusModel after)
    {
        (string before, string next) = (now.GetStatusTypeText(TeamStatusType.Wait), after.GetStatusTypeText(TeamStatusType.Wait));
        // The sums of both ends decide the colour: 10～20 to 8～20 is a gain because 28 is less than
        // 30.
        return before == next ? before : $"{before}→{Colored(next, isGain: after.MinWait + after.MaxWait < now.MinWait + now.MaxWait)}";
    }

    static string Hundredths(long value) => (value / 100m).ToString("F2", CultureInfo.InvariantCulture);

    static string Colored(string text, bool isGain) => $"<color={(isGain ? GainColor : LossColor)}>{text}</color>";
}
