namespace VEM.Server;

/// <summary>A boss of the world raid. Its HP are shared by all players.</summary>
/// <param name="Id">Its number among the bosses, from 1.</param>
/// <param name="FallsOn">The day of a run at whose noon the residents would have beaten it alone.</param>
/// <param name="Rewards">Items for all players to whom its defeat is announced.</param>
/// <param name="Trophy">The trophy for players who have fought the boss.</param>
/// <param name="Before">Its position on the map before the last boss is released.</param>
/// <param name="DropUp">How much more the boss's stages drop than those of the others, in percent.</param>
public sealed record RaidBoss(
    int Id,
    [KeyOf(typeof(EnemyTable))] string Enemy,
    long Hp,
    int FallsOn,
    Reward[] Rewards,
    int Trophy,
    [Asset("Sound/Voice/{0}.ogg")] string Voice,
    RaidBoss.Spot Before,
    RaidBoss.Spot After,
    int OpensOn = 1,
    int DropUp = 0
)
{
    /// <param name="Scale">In percent.</param>
    public sealed record Spot(int X, int Y, int Scale);

    public Enemy Kind => EnemyTable.Get(Enemy);
    public bool IsLast => Id == WorldRaidTable.Values.LastBoss.Id;

    /// <summary>The protocol's <c>boss_type</c>.</summary>
    public int Type => IsLast ? 2 : 1;

    public static RaidBoss Of(EventStage stage) => WorldRaidTable.Values.Bosses[Array.IndexOf(stage.Event.Tabs, stage.Event.TabOf(stage))];
}
