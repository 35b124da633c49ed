namespace VEM.Home;

public sealed class PopupQuestionnaireCheckPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireCheckView.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupQuestionnaireCheckView>(TemplatePath, parent) is not { } invitation)
            return null;
        invitation.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupQuestionnaireCheckModel)model).SeNames);
        await invitation.UpdateView(model);
        return await base.Show(idx, parent, immediately);
    }
}
