namespace VEM.Home;

public sealed class PopupQuestionnaireCheckPresenter()
    : PopupPresenterBase<PopupQuestionnaireCheckModel, PopupQuestionnaireCheckView>(
        "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireCheckView.prefab"
    );
