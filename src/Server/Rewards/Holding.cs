namespace VEM.Server;

/// <summary>How the rewards of one kind are stored for a player. Features don't use it themselves, but call <see cref="Things"/>.</summary>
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

    /// <returns>Null for an id that isn't in the tables.</returns>
    public abstract Description? Describe(Reward reward);

    public abstract int Held(Call call, int id);

    /// <summary>How many more the player can take.</summary>
    public virtual int Room(Call call, int id) => 1 - Held(call, id);

    /// <summary>What a second copy becomes, for kinds of which a player can have only one.</summary>
    public virtual Reward? Instead(int id) => null;

    /// <summary>Adds a reward for which there is room.</summary>
    public abstract void Add(Call call, Reward reward);

    /// <summary>Takes a price that the player can pay.</summary>
    /// <returns>What was really taken.</returns>
    public virtual IReadOnlyList<Reward> Take(Call call, Reward price) =>
        throw new InvalidOperationException($"Nobody can pay with {price}.");
}
