/*
 * Connects stamina to the common handling of rewards and prices by passing the calls on to
 * StaminaBook with the limit of the player's current rank.
 */
namespace VEM.Server;

sealed class StaminaHolding : Holding
{
    public override Description? Describe(Reward reward) => reward.Id == 0 ? new Description(reward, "スタミナ", "", "", 0) : null;

    public override int Held(Call call, int id) => call.Player.Get<StaminaBook>().Count(Max(call), call.Now);

    /// <summary>There is no limit, because stamina can't be put into the present box.</summary>
    public override int Room(Call call, int id) => int.MaxValue;

    public override void Add(Call call, Reward reward) => call.Player.Get<StaminaBook>().Change(reward.Count, Max(call), call.Now);

    public override IReadOnlyList<Reward> Take(Call call, Reward price)
    {
        // Spending 10 from a full 52 leaves 42 and starts recovery now. Below the limit, time
        // already waited for the next point still counts.
        call.Player.Get<StaminaBook>().Change(-price.Count, Max(call), call.Now);
        call.Did(DeedKind.StaminaSpent, amount: price.Count);
        return [price];
    }

    static int Max(Call call) => call.Player.Get<ProfileBook>().MaxStamina;
}
