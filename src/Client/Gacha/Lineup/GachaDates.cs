namespace VEM.Gacha;

static class GachaDates
{
    /// <returns>Null for a text that is no date.</returns>
    public static DateTime? Read(string? text) =>
        DateTime.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out DateTime time) ? time : null;
}
