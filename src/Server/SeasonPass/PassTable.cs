namespace VEM.Server;

/// <param name="Gives">One reward for each track.</param>
/// <param name="IsMain">Whether it is a milestone, which is shown in advance.</param>
public sealed record PassRow(Reward[] Gives, bool IsMain = false);

/// <summary>One season pass. After the last row, each further step gives that row's rewards again.</summary>
/// <param name="Layout">The layout of its screen, from 1.</param>
/// <param name="Point">The item that is counted. The pass runs as long as this item's calendar row.</param>
/// <param name="Step">The points between two rows.</param>
/// <param name="Keys">The items that unlock the tracks after the first.</param>
public sealed record Pass(
    int Id,
    string Name,
    int Layout,
    [Asset("Sprites/EventQuest/LOGO/{0}.png")] string Logo,
    [Asset("Sprites/EventQuest/BG/HighQuality/{0}.png")] string Background,
    [KeyOf(typeof(SisterTable))] int Sister,
    [KeyOf(typeof(ItemTable))] int Point,
    int Step,
    [KeyOf(typeof(ItemTable))] int[] Keys,
    string Note,
    PassRow[] Rows
)
{
    public int Tracks => Keys.Length + 1;

    public int NeedOf(int row) => (row + 1) * Step;
}

public static class PassTable
{
    public static Pass[] Values { get; } = Tables.Read<Pass[]>("World/SeasonPasses");

    /// <summary>The pass behind the icons on the home screen and the mission screen.</summary>
    public static Pass Featured => Values[0];

    /// <param name="id">May come straight from a request.</param>
    public static Pass Get(int id) =>
        Array.Find(Values, pass => pass.Id == id) ?? throw Refusal.Notice("このシーズンパスは開催されていません。");
}
