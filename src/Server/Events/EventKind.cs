namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>quest_type</c>. A quest's id is this number times 100, plus its own number.</summary>
public enum EventKind
{
    /// <summary>Also 301 to 303, one for each kind of day. It has its own button, and isn't in the list of events.</summary>
    Camp = 300,
    Story = 2000,
    Subdue = 3000,
    Versus = 4000,
    Box = 5000,
    BossRush = 6000,
    Theme = 6100,
    MiniCollection = 8000,
    WorldRaid = 8100,
    SoloRaid = 9000,
    Weekly = 11000,
    Stampede = 14000,
}
