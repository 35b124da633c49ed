namespace VEM.Home;

public sealed class PopupQuestionnaireListItemView_Btn : PopupQuestionnaireListItemViewBase
{
    [FromTemplate]
    ButtonWrapper btn = null!;

    public override void Initialize(IPopupQuestionnaireListItemModel model)
    {
        btn.OnClick.Subscribe(_ => Tell(new CustomEventQuestionnaireData(QuestionnaireContentType.Btn, 0)));
        base.Initialize(model);
    }
}
