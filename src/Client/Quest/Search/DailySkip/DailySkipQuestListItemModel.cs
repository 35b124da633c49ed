namespace VEM.Quest;

/// <summary>A stage that the all-skip can run.</summary>
public sealed class DailySkipQuestListItemModel(DailySkipQuestDataEntity stage, int challengeCount)
{
    public DailySkipQuestDataEntity Stage => stage;
    public int ChallengeCount => challengeCount;
    public bool IsSelect { get; set; }

    /// <summary>Whether it is one of the attributes' quests, of which the player chooses one.</summary>
    public bool IsAttribute => stage.quest_type == (int)SearchQuestType.Limit;
    public bool IsCleared => stage.clear_stage_count > 0;
    public bool CanRun => IsCleared && challengeCount > 0;
}
