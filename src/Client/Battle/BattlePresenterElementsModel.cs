namespace VEM.Battle;

/// <summary>The battle that the battle scene plays, and where it leads back to.</summary>
public sealed record BattlePresenterElementsModel(BattleStartResultEntity BattleStartResult) : IPresenterElementsModel
{
    public int QuestID { get; init; }
    public int StageID { get; init; }
    public int TeamID { get; init; }
    public int Difficulty { get; init; }
    public QuestCategory QuestCategory { get; init; }

    /// <summary>A battle for practice: it gives nothing and costs nothing.</summary>
    public bool IsMockBattle { get; init; }
    public QuestSubPresenterType SubPresenterType { get; init; }
    public QuestSubPresenterType BeforeSubPresenterType { get; init; }

    /// <summary>How the start was paid: 1 the stage's own cost, 2 a challenge item.</summary>
    public int QuestCostType { get; init; }
}
