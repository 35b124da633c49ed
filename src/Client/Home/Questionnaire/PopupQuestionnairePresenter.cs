namespace VEM.Home;

/// <summary>The questionnaire. It answers that the player wants to leave, or that the answers can be sent.</summary>
public sealed class PopupQuestionnairePresenter()
    : PopupPresenterBase<PopupQuestionnaireModel, PopupQuestionnaireView>(
        "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireView.prefab"
    )
{
    protected override Task Setup(PopupQuestionnaireModel model, PopupQuestionnaireView questions)
    {
        questions.UpdateView(model).Forget();
        On(questions.OnEvent, OnChangeRow);
        return Task.CompletedTask;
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
