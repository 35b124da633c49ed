namespace VEM.Home;

/// <summary>Thanks the player for the answers, and shows the rewards.</summary>
public sealed class PopupQuestionnaireRewardPresenter()
    : PopupRewardListPresenter("Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireRewardView.prefab");
