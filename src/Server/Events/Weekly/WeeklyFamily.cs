namespace VEM.Server;

/// <summary>The weekly damage challenge, which has its own teams.</summary>
sealed class WeeklyFamily() : EventFamily(EventKind.Weekly)
{
    public static TeamSet Set { get; } = new("weekly") { BeginsAsOrdinary = true, SharesNames = true };

    protected override TeamSet Teams => Set;
}
