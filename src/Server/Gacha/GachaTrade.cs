namespace VEM.Server;

/// <summary>One draw button.</summary>
/// <param name="Id">Names it within its gacha.</param>
/// <param name="Count">How many characters it draws.</param>
/// <param name="Price">An item; a free draw costs none of it.</param>
public sealed record GachaTrade(int Id, int Count, Reward Price, string Name)
{
    public const int Unlimited = -1;

    /// <summary>The line above the button.</summary>
    public string Topic { get; init; } = "";
    public bool IsSpecial { get; init; }
    public int DailyLimit { get; init; } = Unlimited;
    public int Limit { get; init; } = Unlimited;

    /// <summary>A limit of which the player is told what is left.</summary>
    public int Stock { get; init; } = Unlimited;

    /// <summary>Items that come on top.</summary>
    public Reward[] Extras { get; init; } = [];

    internal bool IsFree => Price.Count == 0;
    internal bool PushesStamp => Count == GachaOdds.FullDraw && Price.Id == ItemTable.PaidStone;
}
