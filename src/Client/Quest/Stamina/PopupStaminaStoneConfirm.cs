namespace VEM.Quest;

/// <summary>Refilling stamina with stones, the free ones first.</summary>
public sealed class PopupStaminaStoneConfirmModel(PopupLayer layer, bool autoHide) : StaminaConfirmModel(layer, autoHide)
{
    readonly ReactiveProperty<int> afterPaidStoneCount = new();
    readonly ReactiveProperty<int> afterFreeStoneCount = new();

    public int PaidStoneCount { get; private set; }
    public int FreeStoneCount { get; private set; }
    public ReadOnlyReactiveProperty<int> AfterPaidStoneCount => afterPaidStoneCount;
    public ReadOnlyReactiveProperty<int> AfterFreeStoneCount => afterFreeStoneCount;
    public IStaminaRecoveryStoneCostDataModel StaminaStoneCostData { get; private set; } = null!;

    public void InjectData(
        IStaminaMaterialModel material,
        int paidStone,
        int freeStone,
        int stamina,
        IStaminaRecoveryStoneCostDataModel costData
    )
    {
        Material = material;
        PaidStoneCount = paidStone;
        FreeStoneCount = freeStone;
        StaminaCount = stamina;
        StaminaStoneCostData = costData;
        SelectCountMax = costData.RecoveryCountLimit == -1 ? material.SelectLimit : costData.RecoveryCountLimit;
        SetSelectCountValue(1);
    }

    /// <summary>The price of the last of the chosen refills.</summary>
    public int GetSelectCost() => StaminaStoneCostData.PriceOf(Material.RecoveryCount + GetSelectCount())?.CostCount ?? 0;

    protected override int Calculate(int count)
    {
        StaminaStoneCostDetailDataModel?[] prices =
        [
            .. Enumerable.Range(Material.RecoveryCount + 1, count).Select(StaminaStoneCostData.PriceOf),
        ];
        int cost = prices.Sum(price => price?.CostCount ?? 0);
        afterFreeStoneCount.Value = Math.Max(0, FreeStoneCount - cost);
        afterPaidStoneCount.Value = PaidStoneCount + Math.Min(0, FreeStoneCount - cost);
        return prices.Sum(price => price?.EffValue ?? 0);
    }
}
