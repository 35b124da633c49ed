namespace VEM.Home;

/// <summary>Thanks the player for the answers.</summary>
public sealed class PopupQuestionnaireRewardPresenter : PopupRewardListPresenter
{
    protected override string TemplatePath => "Assets/Prefabs/Popup/Home/Questionnaire/PopupQuestionnaireRewardView.prefab";
}
