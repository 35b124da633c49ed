namespace VEM.Quest;

/// <summary>The choice of how often to refill stamina with stones. Free stones are spent first.</summary>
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

    /// <summary>Returns what the last of the chosen refills costs. Each can cost more than the one before.</summary>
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

[FromTemplate]
public sealed class PopupStaminaStoneConfirmView : StaminaConfirmView
{
    /// <summary>Shows what the last of the chosen refills costs.</summary>
    VEMTextLabel costCountText = null!;

    VEMTextLabel beforePaidStone = null!;
    VEMTextLabel afterPaidStone = null!;
    VEMTextLabel beforeFreeStone = null!;
    VEMTextLabel afterFreeStone = null!;
    ButtonWrapper infoButton = null!;

    /// <summary>Raised by the button that opens the list of prices.</summary>
    public Observable<Unit> OnClickInfoButton => infoButton.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var confirm = (PopupStaminaStoneConfirmModel)model;
        haveCountText.SetText($"{confirm.FreeStoneCount + confirm.PaidStoneCount}");
        beforePaidStone.SetText($"{confirm.PaidStoneCount}");
        beforeFreeStone.SetText($"{confirm.FreeStoneCount}");
    }

    public void UpdateCost(int cost) => costCountText.SetText($"{cost}");

    public void UpdatePaidStone(int before, int after) => ShowAfter(afterPaidStone, before, after);

    public void UpdateFreeStone(int before, int after) => ShowAfter(afterFreeStone, before, after);
}

/// <summary>Asks how often to refill stamina with stones.</summary>
public sealed class PopupStaminaStoneConfirmPresenter()
    : StaminaConfirmPresenter<PopupStaminaStoneConfirmView>("Assets/Prefabs/Popup/Common/PopupDialogCheckUseJewel.prefab")
{
    protected override void Bind(PopupStaminaStoneConfirmView confirm)
    {
        var stones = (PopupStaminaStoneConfirmModel)model;
        On(confirm.OnClickInfoButton, () => ShowPrices(stones.StaminaStoneCostData));
        Bind(stones.SelectCount, _ => confirm.UpdateCost(stones.GetSelectCost()));
        Bind(stones.AfterPaidStoneCount, left => confirm.UpdatePaidStone(stones.PaidStoneCount, left));
        Bind(stones.AfterFreeStoneCount, left => confirm.UpdateFreeStone(stones.FreeStoneCount, left));
    }

    Task ShowPrices(IStaminaRecoveryStoneCostDataModel costs)
    {
        var prices = new PopupStaminaRecoveryStoneCostListModel(PopupLayer.Second, autoHide: true);
        prices.InjectData(costs);
        prices.SetIsAttention(true);
        return Ask<PopupStaminaRecoveryStoneCostListPresenter>(prices);
    }
}
