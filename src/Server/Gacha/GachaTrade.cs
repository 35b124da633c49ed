namespace VEM.Server;

/// <summary>One draw button of a gacha.</summary>
/// <param name="Id">Unique within its gacha.</param>
/// <param name="Count">How many characters it draws.</param>
/// <param name="Price">The item and its count; the count is 0 for a free draw.</param>
public sealed record GachaTrade(int Id, int Count, Reward Price, string Name)
{
    public const int Unlimited = -1;

    /// <summary>The line above the button. A ticket gacha's button without one shows how many of its tickets the player holds.</summary>
    public string Topic { get; init; } = "";
    public bool IsSpecial { get; init; }
    public int DailyLimit { get; init; } = Unlimited;
    public int Limit { get; init; } = Unlimited;

    /// <summary>A limit for which the player is shown the number left.</summary>
    public int Stock { get; init; } = Unlimited;

    /// <summary>Items that the player gets in addition to the characters.</summary>
    public Reward[] Extras { get; init; } = [];

    internal bool IsFree => Price.Count == 0;
    internal bool PushesStamp => Count == GachaOdds.FullDraw && Price.Id == ItemTable.PaidStone;
}
