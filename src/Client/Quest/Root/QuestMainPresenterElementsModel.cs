using static VEM.Quest.QuestSubPresenterType;

namespace VEM.Quest;

/// <summary>The parameters for opening the quest scene with a quest that doesn't belong to an event.</summary>
public sealed record QuestMainPresenterElementsModel : QuestPresenterElementsModel
{
    public QuestMainPresenterElementsModel() => (SelectDifficultyType, BackGroundType) = (1, BackGroundType.Quest);

    /// <summary>
    /// How far the stage's chapter is cleared. If this is above 0, the list opens at <see cref="QuestPresenterElementsModel.StageId"/>;
    /// otherwise at the latest stage.
    /// </summary>
    public int StageCondition { get; init; }
    public QuestType RootQuestType { get; init; }
    public bool IsChalengeQuest { get; init; }

    /// <summary>
    /// The stages that the player has chosen for the daily skip. They are stored here while the player visits the exchange for sisters.
    /// </summary>
    public IReadOnlyList<IListItemModel>? ListItems { get; init; }
    public QuestTopStartPopupType StartPopupType { get; init; }

    public override QuestSubPresenterType Destination =>
        QuestType switch
        {
            Top or MainStageList or Camp or DamageChallenge => StagesOfCategory,
            SearchQuestTopList or SearchQuestTypeList or SearchQuestStageList or FinisGate or Finis => QuestType,
            _ => IsForTeam ? QuestType : Top,
        };

    QuestSubPresenterType StagesOfCategory =>
        QuestCategory switch
        {
            QuestCategory.Main => MainStageList,
            QuestCategory.Search => SearchQuestStageList,
            QuestCategory.Camp => Camp,
            QuestCategory.Finis or QuestCategory.FinisEvent => Finis,
            QuestCategory.Event => EventList,
            QuestCategory.SubdueEvent => SubdueEventTop,
            QuestCategory.StoryEvent => StoryEventTop,
            QuestCategory.BossRush => BossRushEventTop,
            QuestCategory.ThemeEvent => ThemeEventTop,
            QuestCategory.WorldRaidEvent => WorldRaidEventBossSelect,
            QuestCategory.SoloRaidEvent => SoloRaidEventTop,
            QuestCategory.DamageChallenge => DamageChallenge,
            QuestCategory.StampedeEvent => StampedeEventTop,
            _ => Top,
        };
}
