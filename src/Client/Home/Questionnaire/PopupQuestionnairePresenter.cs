namespace VEM.Home;

/// <summary>The questionnaire. It answers that the player wants to leave, or that the answers can be sent.</summary>
public sealed class PopupQuestionnairePresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireView.prefab";

    new PopupQuestionnaireModel model => (PopupQuestionnaireModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupQuestionnaireView>(TemplatePath, parent) is not { } questions)
            return null;
        questions.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        questions.UpdateView(model).Forget();
        On(questions.OnEvent, OnChangeRow);
        return await base.Show(idx, parent, immediately);
    }

    void OnChangeRow(CustomEventQuestionnaireData change)
    {
        if (change.ContentType is QuestionnaireContentType.RadioBtn or QuestionnaireContentType.Toggle)
            PlaySe(Se.Select);
        if (change.ContentType != QuestionnaireContentType.Btn)
            model.UpdateContent(change);
        else if (model.IsRequiredAnswered())
            Answer((int)PopupQuestionnaireButtons.Send);
        else
            ShowMissing().Forget();
    }

    Task ShowMissing() =>
        PopupController.Show_SimpleAttentionText(
            new PopupSimpleTextModel(PopupLayer.Second),
            immediately: false,
            "入力していない必須項目があります。",
            model.GetRequiredText(),
            2
        );
}
