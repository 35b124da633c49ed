namespace VEM.Server;

/// <summary>The weekly damage challenge is fought with teams of its own.</summary>
sealed class WeeklyFamily() : EventFamily(EventKind.Weekly)
{
    public static TeamSet Set { get; } = new("weekly") { HasOwnNames = false };

    protected override TeamSet Teams => Set;
}
