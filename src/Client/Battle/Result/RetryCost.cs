namespace VEM.Battle;

/// <summary>The price of fighting the same battle again.</summary>
/// <param name="Name">The name of what must be paid, such as stamina, as the server sends it.</param>
public sealed record RetryCost(string Name, int Held, int Price)
{
    const string Ticket = "チケット";
    const string Item = "アイテム";
    const string Tries = "挑戦回数";

    public static RetryCost Free { get; } = new("", 0, 0);

    /// <summary>The picture of the item that must be paid; "" if the price isn't an item.</summary>
    public string IllustId { get; init; } = "";

    /// <summary>How often the stage can still be fought; null if that isn't limited, or if the tries are the price.</summary>
    public int? TriesLeft { get; init; }
    public int After => Held - Price;

    /// <summary>Whether stamina must be paid. Unknown names are treated as stamina.</summary>
    bool IsStamina => Name is not (Ticket or Item or Tries);

    /// <summary>Whether the player has too little stamina. It can be refilled immediately, so the button stays enabled.</summary>
    public bool LacksStamina => IsStamina && After < 0;
    public bool IsPossible => TriesLeft is not < 1 && (IsStamina || After >= 0);

    /// <summary>
    /// Returns whether the rematch is paid with an item of the stage instead of stamina. That is so if the player prefers it and has such
    /// an item.
    /// </summary>
    public static bool PaysItem(BattleEndRetryDataEntity retry, bool prefersItem) => prefersItem && retry.cost_item_data.have_count > 0;

    public static RetryCost Of(BattleEnding ending, bool prefersItem)
    {
        BattleEndRetryDataEntity retry = ending.Result.retry_data;
        BattleEndRetryCostItemDataEntity item = retry.cost_item_data;
        RetryCost? instead = PaysItem(retry, prefersItem) ? new(Item, item.have_count, 1) { IllustId = item.illust_id } : null;
        if (ending.IsDamageChallenge)
            return instead ?? Free;
        RetryCost cost = retry.cost_name switch
        {
            Ticket or Item => new(retry.cost_name, item.have_count, item.cost_count) { IllustId = item.illust_id },
            Tries => new(Tries, retry.rest_challenge_count, 1),
            _ => instead ?? new(retry.cost_name, ending.Result.user_data.after.stamina, retry.cost_stamina),
        };
        return cost with { TriesLeft = retry.is_challenge_limit.IsSet() && cost.Name != Tries ? retry.rest_challenge_count : null };
    }
}
