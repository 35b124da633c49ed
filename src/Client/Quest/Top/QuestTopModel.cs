namespace VEM.Quest;

public sealed class QuestTopModel : IModel
{
    public IReadOnlyList<QuestTopButtonModel> QuestBtns { get; private set; } = [];

    /// <param name="before">
    /// The answer that the scene had until now. The server tells an unlock once, so one that went to another sub-screen counts on.
    /// </param>
    public void InjectData(QuestTopRepository answer, QuestTopRepository? before)
    {
        QuestBtns = ButtonsOf(answer.result);
        foreach ((QuestTopButtonModel now, QuestTopButtonModel then) in QuestBtns.Zip(ButtonsOf(before?.result ?? new())))
            now.IsFirstUnlock |= then.IsFirstUnlock;
    }

    static QuestTopButtonModel[] ButtonsOf(QuestTopResultEntity top) =>
        [
            new(QuestType.Main, top.main),
            new(QuestType.Patrol, top.search),
            new(QuestType.Practice, top.practice),
            new(QuestType.Camp, top.camp),
            new(QuestType.Finis, top.tower),
            new(QuestType.Event, top.events),
        ];
}
