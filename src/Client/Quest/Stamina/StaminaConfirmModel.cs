namespace VEM.Quest;

/// <summary>The choice of how often to refill stamina, with an item or with stones, and the resulting values.</summary>
public abstract class StaminaConfirmModel(PopupLayer layer, bool autoHide) : PopupModel(layer, PopupButtons.CrossNoYes, autoHide)
{
    public enum ButtonType
    {
        Close = 0,
        CancelBtn = 1,
        OkBtn = 2,
    }

    readonly ReactiveProperty<int> selectCount = new();
    readonly ReactiveProperty<int> afterStaminaCount = new();

    public IStaminaMaterialModel Material { get; protected set; } = null!;

    /// <summary>The stamina before the refills.</summary>
    public int StaminaCount { get; protected set; }
    public int SelectCountMax { get; protected set; }
    public ReadOnlyReactiveProperty<int> SelectCount => selectCount;
    public ReadOnlyReactiveProperty<int> AfterStaminaCount => afterStaminaCount;

    public int GetSelectCount() => selectCount.Value;

    public void SetSelectCountValue(int value)
    {
        selectCount.Value = value;
        afterStaminaCount.Value = StaminaCount + Calculate(value);
    }

    /// <summary>Calculates what is left after a number of refills.</summary>
    /// <returns>The stamina that the refills add.</returns>
    protected abstract int Calculate(int count);

    public void CalcUse(int delta)
    {
        if (selectCount.Value + delta > 0)
            SetSelectCountValue(Math.Min(selectCount.Value + delta, SelectCountMax));
    }

    public void SetUseCountMax() => SetSelectCountValue(Math.Max(SelectCountMax, 0));

    public void SetUseCountMin() => SetSelectCountValue(SelectCountMax > 0 ? 1 : 0);
}
