namespace VEM.Quest;

/// <summary>Asks how much of a daily count to recover.</summary>
public sealed class PopupSearchRecoveryPresenter()
    : PopupPresenterBase<PopupSearchRecoveryModel, PopupSearchRecoveryView>("Assets/Prefabs/Popup/Quest/PopupSearchRecovery.prefab")
{
    protected override async Task Setup(PopupSearchRecoveryModel model, PopupSearchRecoveryView view)
    {
        await view.UpdateView(model);
        Bind(model.UseNum, _ => view.UpdateUseNum(model));
        On(view.OnClickItemIcon, _ => OpenRewardDetail(model.Item), Se.Select);
        On(view.OnStep.Where(model.CanStep), model.Step, Se.Select);
    }
}
