using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Events;

/// <summary>The parameters for opening the quest scene with one event, or with the team that is formed for it.</summary>
public sealed record QuestEventPresenterElementsModel : QuestPresenterElementsModel
{
    public QuestEventType EventType { get; init; }

    /// <summary>What the player was choosing in the list of members.</summary>
    public eSelectListType SelectListType { get; init; }

    /// <summary>Which of the two characters lent to friends is changed: 1 or 2.</summary>
    public int SelectRentalCharaIndex { get; init; }

    public override QuestSubPresenterType Destination => IsForTeam || IsForEvent ? QuestType : Top;

    bool IsForEvent =>
        QuestType
            is Finis
                or SubdueEventTop
                or PvPTop
                or StoryEventTop
                or BoxGacha
                or BossRushEventTop
                or MiniCollectionEventTop
                or ThemeEventTop
                or WorldRaidEventTop
                or WorldRaidEventBossSelect
                or SoloRaidEventTop
                or DamageChallenge
                or StampedeEventTop;
}
