namespace VEM.Events;

public static class EventPlaces
{
    /// <summary>The sub-screen that is a kind's top, and the category of its stages; null for a kind that this client does not know.</summary>
    public static (QuestSubPresenterType Top, QuestCategory Category)? Place(this QuestEventType kind) =>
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

    /// <summary>Whether a sub-screen of the quest scene is the top of some kind.</summary>
    public static bool IsTop(QuestSubPresenterType type) => Enum.GetValues<QuestEventType>().Any(kind => kind.Place()?.Top == type);

    /// <summary>Opens the quest scene on an event's top.</summary>
    public static QuestEventPresenterElementsModel? WayInto(this QuestEventType kind, int questId) =>
        kind.Place() is var (top, category)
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
