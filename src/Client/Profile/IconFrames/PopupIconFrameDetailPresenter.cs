namespace VEM.Profile;

/// <summary>Shows an icon frame, how it is earned, and whether the player has it.</summary>
public sealed class PopupIconFrameDetailPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Shop/PopupIconFrameDetail.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupIconFrameDetailView>(TemplatePath, parent) is null)
            return null;
        view.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupModel)model).SeNames);
        await view.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
