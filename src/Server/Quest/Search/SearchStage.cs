/*
 * Ties a stage to its kind and quest, and reads its position from its id. Id 1203004 gives QuestId
 * 1203, QuestNumber 3 and Number 4, whose Grade is Grades[3].
 */
namespace VEM.Server;

/// <summary>A stage of a patrol or practice, with its quest.</summary>
public sealed record SearchStage(Stage Stage, SearchKind Kind, string QuestName)
{
    public const int PerQuest = 1000;

    public int Id => Stage.Id;
    public int QuestId => Id / PerQuest;
    public int QuestNumber => QuestId % 100;
    public int Number => Id % PerQuest;
    /// <summary>
    /// Looks the quest up by name, so names must be unique within a kind.
    /// </summary>
    public string Ground => Kind.Quests.First(quest => quest.Name == QuestName).Ground;
    public string Grade => SearchRules.Values.Grades[Number - 1];
    public int StaminaCost => Kind.Limit == DailyLimit.RewardUps ? Stage.Stamina : 0;
}
