namespace VEM.Popup;

/// <summary>Shows what the player has received.</summary>
public class PopupRewardListPresenter : PopupPresenterBase
{
    protected virtual string TemplatePath => "Assets/Prefabs/Popup/Common/Reward/PopupRewardListView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupRewardListView>(TemplatePath, parent) is not { } rewards)
            return null;
        rewards.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupModel)model).SeNames);
        await rewards.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
