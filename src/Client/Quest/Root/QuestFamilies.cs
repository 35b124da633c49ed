namespace VEM.Quest;

public static class QuestFamilies
{
    /// <summary>The sub-screen with which a family of quests begins.</summary>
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

    /// <summary>What the server says of each family.</summary>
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
