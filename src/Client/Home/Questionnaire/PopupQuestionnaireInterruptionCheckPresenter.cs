namespace VEM.Home;

/// <summary>Asks whether the player gives a questionnaire up.</summary>
public sealed class PopupQuestionnaireInterruptionCheckPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireInterruptionCheck.prefab");
