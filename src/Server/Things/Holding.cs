namespace VEM.Server;

/// <summary>How players hold things of one kind. Features never ask it themselves: they go through <see cref="Things"/>.</summary>
abstract class Holding
{
    static readonly Dictionary<RewardKind, Holding> kinds = new()
    {
        [RewardKind.Item] = new ItemHolding(),
        [RewardKind.Character] = new CharacterHolding(),
        [RewardKind.Equipment] = new EquipmentHolding(),
        [RewardKind.Sister] = new SisterHolding(),
        [RewardKind.Frame] = new FrameHolding(),
        [RewardKind.Stamina] = new StaminaHolding(),
    };

    public static Holding Of(RewardKind kind) => kinds[kind];

    /// <returns>None for an id that the tables do not have.</returns>
    public abstract Description? Describe(Reward reward);

    public abstract int Held(Call call, int id);

    /// <summary>How many more the player can take.</summary>
    public virtual int Room(Call call, int id) => 1 - Held(call, id);

    /// <summary>What a further one becomes, for the kinds of which a player has one at most.</summary>
    public virtual Reward? Instead(int id) => null;

    /// <summary>There is room for it.</summary>
    public abstract void Add(Call call, Reward reward);

    /// <summary>The player holds it.</summary>
    /// <returns>What has gone.</returns>
    public virtual IReadOnlyList<Reward> Take(Call call, Reward price) =>
        throw new InvalidOperationException($"Nobody can pay with {price}.");
}
