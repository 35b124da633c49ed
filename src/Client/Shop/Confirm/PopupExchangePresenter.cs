namespace VEM.Shop;

/// <summary>Lets the player choose how many times to exchange, and view the reward's details.</summary>
public sealed class PopupExchangePresenter()
    : PopupPresenterBase<PopupExchangeModel, PopupExchangeView>("Assets/Prefabs/Popup/Shop/PopupShopExchangeConfirm.prefab")
{
    protected override Task Setup(PopupExchangeModel model, PopupExchangeView view)
    {
        On(view.OnStepCountClick, Step, Se.Select);
        On(view.OnClickIcon, () => OpenRewardDetail(model.ProductModel.Main.Reward), Se.Select);
        if (model.InfoAction is { } info)
            On(view.OnClickInfo, info);
        return view.UpdateView(model);

        void Step(StepCountBtn button)
        {
            model.Step(button);
            view.UpdateCount(model);
        }
    }
}
