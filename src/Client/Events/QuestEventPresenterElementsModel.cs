using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Events;

/// <summary>Opens the quest scene on one event, or on the team that is formed for it.</summary>
public sealed record QuestEventPresenterElementsModel : QuestPresenterElementsModel
{
    public QuestEventType EventType { get; init; }

    /// <summary>The list of members that was open.</summary>
    public eSelectListType SelectListType { get; init; }

    /// <summary>The place of the character who is lent.</summary>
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
