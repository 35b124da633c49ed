namespace VEM.Quest;

/// <summary>The choice of how many items to use to refill stamina.</summary>
public sealed class PopupStaminaItemConfirmModel(PopupLayer layer, bool autoHide) : StaminaConfirmModel(layer, autoHide)
{
    readonly ReactiveProperty<int> afterHaveCount = new();

    /// <summary>The number of items that will be left.</summary>
    public ReadOnlyReactiveProperty<int> AfterHaveCount => afterHaveCount;

    public void InjectData(IStaminaMaterialModel material, int stamina)
    {
        Material = material;
        StaminaCount = stamina;
        SelectCountMax = material.RemainRecoveryCount == -1 ? material.SelectLimit : material.RemainRecoveryCount;
        SetSelectCountValue(1);
    }

    protected override int Calculate(int count)
    {
        afterHaveCount.Value = Material.HasCount - count * Material.CostCount;
        return count * Material.EffValue;
    }
}

[FromTemplate]
public sealed class PopupStaminaItemConfirmView : StaminaConfirmView
{
    VEMTextLabel haveBeforeValueText = null!;
    VEMTextLabel haveAfterValueText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        string count = $"{((PopupStaminaItemConfirmModel)model).Material.HasCount}";
        haveCountText.SetText(count);
        haveBeforeValueText.SetText(count);
    }

    public void UpdateHave(int before, int after) => ShowAfter(haveAfterValueText, before, after);
}

/// <summary>Asks how many items to use to refill stamina.</summary>
public sealed class PopupStaminaItemConfirmPresenter()
    : StaminaConfirmPresenter<PopupStaminaItemConfirmView>("Assets/Prefabs/Popup/Common/PopupDialogCheckUse.prefab")
{
    protected override void Bind(PopupStaminaItemConfirmView confirm)
    {
        var items = (PopupStaminaItemConfirmModel)model;
        Bind(items.AfterHaveCount, left => confirm.UpdateHave(items.Material.HasCount, left));
    }
}
