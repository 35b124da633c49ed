namespace VEM.ContentBuilding.Portraits;

/// <summary>How far the bones of a chain turn, in degrees.</summary>
/// <param name="Idle">To and fro while the figure stands.</param>
/// <param name="Wind">To one side in the wind of a cut-in.</param>
readonly record struct Looseness(float Idle, float Wind)
{
    /// <summary>By the beginning of the chain's name.</summary>
    static readonly (string Name, Looseness Looseness)[] all =
    [
        ("wing", new(2.6f, 0)),
        ("ear", new(1.6f, 0)),
        ("beast_tail", new(3.2f, 3)),
        // A pair of tails swings less than a single one.
        ("tail_", new(1.25f, 3)),
        ("tail", new(3.2f, 3)),
        ("hat", new(1.25f, 3)),
        ("side", new(1.25f, 5)),
        ("skirt", new(0.7f, 7)),
        ("cape", new(1, 13)),
        ("", new(1.25f, 13)),
    ];

    public static Looseness Of(string chain) => all.First(row => chain.StartsWith(row.Name)).Looseness;
}
