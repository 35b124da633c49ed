namespace VEM.Quest;

/// <summary>Refilling stamina with items.</summary>
public sealed class PopupStaminaItemConfirmModel(PopupLayer layer, bool autoHide) : StaminaConfirmModel(layer, autoHide)
{
    readonly ReactiveProperty<int> afterHaveCount = new();

    /// <summary>The items that are left.</summary>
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
