using System.Globalization;
using System.Text.Json.Serialization;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The screen that a button leads to. Tables write a <see cref="MoveType"/> and the id of what it opens there, such as
/// <c>"charaList"</c> or <c>"exchange 2002"</c>. Of stages and events they write the id alone: <c>"stage 10001101"</c>,
/// <c>"event 300001"</c>.
/// </summary>
/// <param name="Kind">The difficulty of a stage, or the type of an event or a season pass.</param>
[JsonConverter(typeof(WrittenConverter))]
public sealed record Link(MoveType Move, int Id = 0, int Stage = 0, int Kind = 0) : IWritten<Link>
{
    public static Link None { get; } = new(MoveType.None);

    public static Link Parse(string line)
    {
        string[] words = line.Split(' ');
        int[] numbers = [.. words.Skip(1).Select(word => int.Parse(word, NumberStyles.None, CultureInfo.InvariantCulture))];
        int id = numbers.ElementAtOrDefault(0);
        return words[0] switch
        {
            "stage" => new(MoveType.Quest, id / 1000, id, Kind: id / 100 % 10),
            "event" => new(MoveType.Event, id, Kind: id / 100),
            { } word when Enum.TryParse(word, ignoreCase: true, out MoveType move) => new(move, id, Kind: numbers.ElementAtOrDefault(1)),
            _ => throw new FormatException($"Known are \"stage\", \"event\" and {string.Join(", ", Enum.GetNames<MoveType>())}."),
        };
    }
}
