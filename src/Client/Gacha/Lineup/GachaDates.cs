namespace VEM.Gacha;

static class GachaDates
{
    /// <returns>Null if the text isn't a date.</returns>
    public static DateTime? Read(string? text) =>
        DateTime.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out DateTime time) ? time : null;
}
