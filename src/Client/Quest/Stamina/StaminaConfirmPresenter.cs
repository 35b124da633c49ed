namespace VEM.Quest;

/// <summary>The base of the popups that ask how often to refill stamina: with an item, or with stones.</summary>
public abstract class StaminaConfirmPresenter<TView>(string layout) : PopupPresenterBase<StaminaConfirmModel, TView>(layout)
    where TView : StaminaConfirmView
{
    protected override async Task Setup(StaminaConfirmModel count, TView confirm)
    {
        await confirm.UpdateView(count);
        On(confirm.OnClickStep, button => Step(count, button), Se.Select);
        Bind(count.SelectCount, value => confirm.UpdateCount(value, count.SelectCountMax));
        Bind(count.AfterStaminaCount, value => confirm.UpdateStamina(count.StaminaCount, value));
        Bind(confirm);
    }

    /// <summary>Connects the parts of the view that only the subclass has.</summary>
    protected abstract void Bind(TView confirm);

    static void Step(StaminaConfirmModel count, StepCountBtn button)
    {
        switch (button)
        {
            case StepCountBtn.MinBtn:
                count.SetUseCountMin();
                break;
            case StepCountBtn.MinusBtn:
                count.CalcUse(-1);
                break;
            case StepCountBtn.PlusBtn:
                count.CalcUse(1);
                break;
            case StepCountBtn.MaxBtn:
                count.SetUseCountMax();
                break;
        }
    }
}
