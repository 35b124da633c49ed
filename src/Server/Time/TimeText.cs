using System.Globalization;

namespace VEM.Server;

/// <summary>Formats times for the protocol.</summary>
public static class TimeText
{
    /// <summary>For the client to read: <c>2026-04-01 23:59:00</c>.</summary>
    public static string Exact(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>For players to read: <c>2026/04/01 23:59</c>.</summary>
    public static string Shown(DateTime time) => time.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);

    /// <summary>The last minute before an end, for players to read.</summary>
    public static string LastMinute(DateTimeOffset end) => Shown(end.DateTime.AddMinutes(-1));

    /// <summary>For players to read: <c>4月1日 23:59 まで</c>.</summary>
    public static string Until(DateTime time) => time.ToString("M月d日 H:mm まで", CultureInfo.InvariantCulture);

    /// <summary>
    /// The days until an end, today included: <c>あと3日</c>, and at last <c>今日まで</c>. They are those of the player's own clock, like the
    /// end itself (see <see cref="Calendar.HasPassed"/>).
    /// </summary>
    public static string DaysLeft(DateTimeOffset end, DateTimeOffset now) =>
        end.DateTime - now.DateTime is { TotalDays: > 1 } left ? $"あと{Math.Ceiling(left.TotalDays)}日" : "今日まで";

    /// <summary>
    /// The time until an end that is less than a day away: <c>あと5時間</c>, and in the last two hours <c>あと78分</c>. It is rounded down, so
    /// that nobody who relies on it comes too late.
    /// </summary>
    public static string HoursLeft(TimeSpan left) =>
        left.TotalMinutes switch
        {
            < 1 => "1分未満",
            < 120 => $"あと{(int)left.TotalMinutes}分",
            _ => $"あと{(int)left.TotalHours}時間",
        };

    public static string Ago(TimeSpan gone) =>
        gone switch
        {
            { Days: > 0 } => $"{gone.Days}日前",
            { Hours: > 0 } => $"{gone.Hours}時間前",
            _ => "1時間以内",
        };
}
