namespace VEM.Quest;

public sealed class QuestTopModel : IModel
{
    public IReadOnlyList<QuestTopButtonModel> QuestBtns { get; private set; } = [];

    public void InjectData(QuestTopResultEntity top) =>
        QuestBtns = [
            .. top.Families()
                .Select(each => new QuestTopButtonModel(each.Family, each.Content)
                {
                    IsFirstUnlock = each.Content.is_unlock == 1 && UnseenUnlocks.Contains(each.Family),
                }),
        ];
}
