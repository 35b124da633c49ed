namespace VEM.Home;

/// <summary>Asks whether the player really wants to leave the questionnaire.</summary>
public sealed class PopupQuestionnaireInterruptionCheckPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireInterruptionCheck.prefab");
