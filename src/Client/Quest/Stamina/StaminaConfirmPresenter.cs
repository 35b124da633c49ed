namespace VEM.Quest;

/// <summary>Ties the count of refills to its model.</summary>
public abstract class StaminaConfirmPresenter<TView>(string path) : PopupPresenterBase
    where TView : StaminaConfirmView
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<TView>(path, parent) is not { } confirm)
            return null;
        var count = (StaminaConfirmModel)model;
        confirm.Initialize(new PopupData(idx, 0), count.ButtonIds, count.SeNames);
        await confirm.UpdateView(count);
        On(confirm.OnClickStep, button => Step(count, button), Se.Select);
        Bind(count.SelectCount, value => confirm.UpdateCount(value, count.SelectCountMax));
        Bind(count.AfterStaminaCount, value => confirm.UpdateStamina(count.StaminaCount, value));
        Bind(confirm);
        return await base.Show(idx, parent, immediately);
    }

    /// <summary>Ties the rest of the view.</summary>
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
