namespace VEM.Popup;

/// <summary>Shows what the player has received.</summary>
public sealed class PopupRewardListPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Common/Reward/PopupRewardListView.prefab";
        if (await CreateView<PopupRewardListView>(Path, parent) is not { } rewards)
            return null;
        rewards.Initialize(new PopupData(idx, 0), model.ButtonIds, ((IPopupRewardListModel)model).SeNames);
        await rewards.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
