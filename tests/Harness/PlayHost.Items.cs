using VEM.Server;

namespace VEM.Harness;

public sealed partial class PlayHost
{
    /// <summary>Returns how many of an item the player has.</summary>
    public int Held(int item) => Arrange(call => call.Held(item));

    /// <summary>Makes the player own exactly these numbers of the items, including coins and stones.</summary>
    public void SetHeld(params IEnumerable<Reward> items) =>
        Arrange(call =>
        {
            foreach (Reward item in items)
            {
                call.Pay(Reward.Item(item.Id, call.Held(item.Id)));
                call.Grant(item);
            }
        });
}
