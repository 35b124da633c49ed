namespace VEM.Shop;

/// <summary>An exchange whose count the player chooses.</summary>
/// <param name="isPieceShop">There the count stops where the character reaches her next step.</param>
public sealed class PopupExchangeModel(ProductModel product, bool isPieceShop = false) : GetProductModel(product)
{
    /// <summary>For what neither price nor stock limits.</summary>
    const int MostAtOnce = 99_999;

    ProductModel.DetailModel Main => ProductModel.Main;

    /// <summary>Shows a button that runs it.</summary>
    public Func<Task>? InfoAction { get; init; }

    /// <summary>At 0 the popup still shows one exchange, which can't be made.</summary>
    public int SelectCountMax
    {
        get
        {
            int stock = ProductModel.IsUnlimited ? MostAtOnce : ProductModel.NowStock;
            // Once she is there, another copy becomes pieces, and may have another price.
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

    /// <summary>The pieces that the player has cover all that their character can still reach.</summary>
    public bool IsPieceChangeLimit => Main.Need is { InAll: 0 };

    public int AfterHaveCount => Main.Reward.HaveCount + Main.Reward.Count * SelectCount;

    /// <summary>The character's next step, and the pieces that it lacks after this exchange.</summary>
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
