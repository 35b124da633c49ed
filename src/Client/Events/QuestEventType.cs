namespace VEM.Events;

public enum QuestEventType
{
    None = 0,
    StoryEvent = 2000,
    SubdueEvent = 3000,
    PvpEvent = 4000,
    BoxGachaEvent = 5000,
    BossRushEvent = 6000,
    ThemeEvent = 6100,
    ExtraFinis = 7000,
    MiniCollection = 8000,
    WorldRaidEvent = 8100,
    SoloRaidEvent = 9000,
    DamageChallenge = 11000,
    StampedeEvent = 14000,
}
