namespace VEM.Quest;

[FromTemplate]
public sealed class QuestTopView : SubViewBase
{
    QuestTopButtonView[] questBtns = [];

    public Observable<QuestType> OnClicKQuestBtn => OnAny(button => button.OnClick);
    public Observable<QuestType> OnHoldQuestBtn => OnAny(button => button.OnHold);
    public Observable<QuestType> OnUpQuestBtn => OnAny(button => button.OnUp);

    public QuestTopButtonView this[QuestType family] => questBtns.First(each => each.Family == family);

    public void UpdateView(QuestTopModel model)
    {
        foreach (QuestTopButtonModel button in model.QuestBtns)
            this[button.Family].UpdateView(button);
    }

    Observable<QuestType> OnAny<T>(Func<ButtonWrapper, Observable<T>> touches) =>
        questBtns.Select(each => touches(each.Button).Select(_ => each.Family)).Merge();
}
