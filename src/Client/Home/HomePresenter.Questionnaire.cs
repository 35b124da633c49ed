namespace VEM.Home;

// The questionnaires.
public sealed partial class HomePresenter
{
    Task OpenQuestionnaireCheckPopup(int questionnaireId) => TestMessage(view);
}
