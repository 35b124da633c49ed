namespace VEM.Events;

public static class EventScreens
{
    /// <summary>Returns the main screen of this type of event, and the category of its stages; null for an unknown type.</summary>
    public static (QuestSubPresenterType Top, QuestCategory Category)? Screen(this QuestEventType kind) =>
        kind switch
        {
            QuestEventType.StoryEvent => (QuestSubPresenterType.StoryEventTop, QuestCategory.StoryEvent),
            QuestEventType.SubdueEvent => (QuestSubPresenterType.SubdueEventTop, QuestCategory.SubdueEvent),
            QuestEventType.PvpEvent => (QuestSubPresenterType.PvPTop, QuestCategory.PVPEvent),
            QuestEventType.BoxGachaEvent => (QuestSubPresenterType.BoxGacha, QuestCategory.BoxGacha),
            QuestEventType.BossRushEvent => (QuestSubPresenterType.BossRushEventTop, QuestCategory.BossRush),
            QuestEventType.ThemeEvent => (QuestSubPresenterType.ThemeEventTop, QuestCategory.ThemeEvent),
            QuestEventType.ExtraFinis => (QuestSubPresenterType.Finis, QuestCategory.FinisEvent),
            QuestEventType.MiniCollection => (QuestSubPresenterType.MiniCollectionEventTop, QuestCategory.MiniCollectionEvent),
            QuestEventType.WorldRaidEvent => (QuestSubPresenterType.WorldRaidEventTop, QuestCategory.WorldRaidEvent),
            QuestEventType.SoloRaidEvent => (QuestSubPresenterType.SoloRaidEventTop, QuestCategory.SoloRaidEvent),
            QuestEventType.DamageChallenge => (QuestSubPresenterType.DamageChallenge, QuestCategory.DamageChallenge),
            QuestEventType.StampedeEvent => (QuestSubPresenterType.StampedeEventTop, QuestCategory.StampedeEvent),
            _ => null,
        };

    /// <summary>Returns whether a sub-screen of the quest scene is the main screen of any event.</summary>
    public static bool IsTop(QuestSubPresenterType type) => Enum.GetValues<QuestEventType>().Any(kind => kind.Screen()?.Top == type);

    /// <summary>Returns the parameters for opening the quest scene with an event's main screen; null for an unknown type.</summary>
    public static QuestEventPresenterElementsModel? WayInto(this QuestEventType kind, int questId) =>
        kind.Screen() is var (top, category)
            ? new()
            {
                EventType = kind,
                QuestType = top,
                QuestId = questId,
                QuestCategory = category,
                BackGroundType = BackGroundType.Quest,
            }
            : null;
}
