namespace VEM.Home;

[FromTemplate]
public sealed class PopupQuestionnaireListItemView_Btn : PopupQuestionnaireListItemViewBase
{
    ButtonWrapper btn = null!;

    public override void Initialize(IPopupQuestionnaireListItemModel model)
    {
        btn.OnClick.Subscribe(_ => Tell(new CustomEventQuestionnaireData(QuestionnaireContentType.Btn, 0)));
        base.Initialize(model);
    }
}
