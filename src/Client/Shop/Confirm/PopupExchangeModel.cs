namespace VEM.Shop;

/// <summary>An exchange for which the player chooses the count.</summary>
/// <param name="isPieceShop">
/// Whether the shop sells characters' pieces. The count is then limited to what the character needs for her next star or core level.
/// </param>
public sealed class PopupExchangeModel(ProductModel product, bool isPieceShop = false) : GetProductModel(product)
{
    /// <summary>The maximum count if neither the price nor the stock limits it.</summary>
    const int MostAtOnce = 99_999;

    ProductModel.DetailModel Main => ProductModel.Main;

    /// <summary>Called when the player taps the info button; null hides the button.</summary>
    public Func<Task>? InfoAction { get; init; }

    /// <summary>The maximum count. If it is 0, the popup shows a single exchange, which can't be confirmed.</summary>
    public int SelectCountMax
    {
        get
        {
            int stock = ProductModel.IsUnlimited ? MostAtOnce : ProductModel.NowStock;
            // Exchange only one copy of a new character: further copies become pieces, and may have another price.
            if (Main.Reward is { Type: RewardType.Chara, HaveCount: 0 })
                stock = Math.Min(stock, 1);
            int most = Math.Min(ProductModel.Purse.Affords(ProductModel.CostCount), stock);
            if (!isPieceShop)
                return most;
            int toNextStep = (Main.Need?.Next?.Missing ?? 0) / Math.Max(1, Main.Reward.Count);
            return IsPieceChangeLimit ? 0 : Math.Min(most, toNextStep > 0 ? toNextStep : most);
        }
    }

    public override bool CanExecute => SelectCountMax > 0;

    /// <summary>Whether the player already has all pieces that the character can still use.</summary>
    public bool IsPieceChangeLimit => Main.Need is { InAll: 0 };

    public int AfterHaveCount => Main.Reward.HaveCount + Main.Reward.Count * SelectCount;

    /// <summary>
    /// The next star or core level of the pieces' character, and how many pieces are still missing for it after this exchange.
    /// </summary>
    public (string Text, int Count)? Remaining =>
        Main.Need?.Next is var (text, missing) ? (text, Math.Max(0, missing - Main.Reward.Count * SelectCount)) : null;

    public bool CanStep(StepCountBtn button) =>
        button is StepCountBtn.MinBtn or StepCountBtn.MinusBtn ? SelectCount > 1 : SelectCount < SelectCountMax;

    public void Step(StepCountBtn button)
    {
        int wanted = button switch
        {
            StepCountBtn.MinBtn => 1,
            StepCountBtn.MinusBtn => SelectCount - 1,
            StepCountBtn.PlusBtn => SelectCount + 1,
            _ => SelectCountMax,
        };
        SelectCount = Math.Clamp(wanted, 1, Math.Max(1, SelectCountMax));
    }
}
