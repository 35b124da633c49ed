namespace VEM.Server;

/// <summary>The numbers are the wire's <c>quest_type</c>; a quest id is that times 100, and its number.</summary>
public enum EventKind
{
    /// <summary>Also 301 to 303: one for each kind of day. It has a button of its own, and no row in the list of events.</summary>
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
