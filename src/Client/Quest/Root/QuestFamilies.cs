namespace VEM.Quest;

public static class QuestFamilies
{
    /// <summary>Returns the sub-screen that opens first for a kind of quest.</summary>
    public static QuestSubPresenterType FirstScreen(this QuestType family) =>
        family switch
        {
            QuestType.Main => QuestSubPresenterType.MainStageList,
            QuestType.Patrol or QuestType.Practice => QuestSubPresenterType.SearchQuestTopList,
            QuestType.Camp => QuestSubPresenterType.Camp,
            QuestType.Finis => QuestSubPresenterType.FinisGate,
            QuestType.Event => QuestSubPresenterType.EventList,
            _ => QuestSubPresenterType.Top,
        };

    /// <summary>Returns what the server reports about each kind of quest.</summary>
    public static (QuestType Family, QuestContentEntity Content)[] Families(this QuestTopResultEntity top) =>
        [
            (QuestType.Main, top.main),
            (QuestType.Patrol, top.search),
            (QuestType.Practice, top.practice),
            (QuestType.Camp, top.camp),
            (QuestType.Finis, top.tower),
            (QuestType.Event, top.events),
        ];
}
