using System.Globalization;

namespace VEM.Events;

/// <summary>The period of an event. A date that is missing or can't be read becomes the earliest possible one.</summary>
public readonly record struct Schedule(DateTime Start, DateTime End)
{
    public static Schedule Of(PeriodEntity? period) => new(Read(period?.start_date), Read(period?.end_date));

    public string Text => string.Create(CultureInfo.InvariantCulture, $"{Start:yyyy/MM/dd}～{End:yyyy/MM/dd HH:mm}まで");

    static DateTime Read(string? text) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) ? date : default;
}
