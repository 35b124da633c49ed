/*
 * Defines the icon frames, loads them into a table by id, and lets them be handed out as rewards.
 * FrameHolding takes the texts from FrameTable and records ownership in the player's FrameBook.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A frame for a player's icon.</summary>
/// <param name="Source">How a player gets it.</param>
public sealed record Frame(int Id, string Name, string Text, int Rarity, string Source = "")
{
    const int FirstMoving = 1001;

    /// <summary>
    /// The id alone decides: 1000 stands still, 1001 moves.
    /// </summary>
    public bool Moves => Id >= FirstMoving;
    /// <summary>
    /// Pads the id to four digits, so frame 7 has the picture frame_0007.
    /// </summary>
    public string Illust => $"frame_{Id:0000}";
}

/// <summary>All frames, from <c>content/World/Frames</c>.</summary>
public static class FrameTable
{
    static readonly IReadOnlyDictionary<int, Frame> frames = Tables.ReadRows("World/Frames", (Frame frame) => frame.Id);

    public static IEnumerable<Frame> All => frames.Values;

    public static Frame? Find(int id) => frames.GetValueOrDefault(id);
}

sealed class FrameHolding : Holding
{
    const int CoinsForASecond = 10_000;

    public override Description? Describe(Reward reward) =>
        FrameTable.Find(reward.Id) is { } frame ? new Description(reward, frame.Name, frame.Text, frame.Illust, frame.Rarity) : null;

    /// <summary>
    /// Ids are a set, so the number held is 0 or 1.
    /// </summary>
    public override int Held(Call call, int id) => call.Player.Get<FrameBook>().Ids.Contains(id).AsFlag();

    /// <summary>
    /// A second copy could not be stored in the set, so this names coins to give in its place.
    /// </summary>
    public override Reward Instead(int id) => Reward.Coins(CoinsForASecond);

    public override void Add(Call call, Reward reward)
    {
        call.Player.Get<FrameBook>().Ids.Add(reward.Id);
        call.Did(DeedKind.FrameGained, reward.Id);
    }
}
