namespace VEM.Quest;

/// <summary>The steps of a reward track; a touch of one opens its reward's detail.</summary>
public sealed class PopupFinisRewardPresenter()
    : PopupPresenterBase<PopupFinisRewardModel, PopupFinisRewardView>("Assets/Prefabs/Popup/Quest/Tower/PopupFinisTotalReward.prefab")
{
    protected override Task Setup(PopupFinisRewardModel model, PopupFinisRewardView view)
    {
        if (model.WindowType == PopupFinisRewardView.eType.GetList)
            PlaySe(Se.Received);
        On(view.OnClickItemIcon, touch => OpenRewardDetail(RewardListItemModel.Touched(model.Steps, touch)), Se.Select);
        return view.UpdateView(model);
    }
}
