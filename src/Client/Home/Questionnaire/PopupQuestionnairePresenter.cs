namespace VEM.Home;

/// <summary>
/// Shows the questionnaire until the player wants to leave it or to send the answers. The caller asks for confirmation, or sends them.
/// </summary>
public sealed class PopupQuestionnairePresenter()
    : PopupPresenterBase<PopupQuestionnaireModel, PopupQuestionnaireView>(
        "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireView.prefab"
    )
{
    protected override Task Setup(PopupQuestionnaireModel model, PopupQuestionnaireView questions)
    {
        questions.UpdateView(model).Forget();
        // Use `Bind`, because editing a text can also end while another popup is open: `On` would then ignore the text.
        Bind(questions.OnEvent.Where(change => change.ContentType != QuestionnaireContentType.Btn), TakeAnswer);
        On(questions.OnEvent.Where(change => change.ContentType == QuestionnaireContentType.Btn), Send);
        return Task.CompletedTask;
    }

    void TakeAnswer(CustomEventQuestionnaireData answer)
    {
        if (answer.ContentType != QuestionnaireContentType.Text)
            PlaySe(Se.Select);
        model.UpdateContent(answer);
    }

    void Send()
    {
        if (model.IsRequiredAnswered())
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
