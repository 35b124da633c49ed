namespace VEM.Story;

/// <summary>A stage of a story event.</summary>
public sealed class StoryEventSubListItemModel(int stageId) : PlainListItemModel(stageId)
{
    public required string StageTitle { get; init; }

    /// <summary>The best rank of its clears.</summary>
    public int Rate { get; init; }
    public int CostCount { get; init; }

    /// <summary>The picture of the item that a try costs; empty where it costs stamina.</summary>
    public string CostItemPath { get; init; } = "";

    /// <summary>None for one that is open.</summary>
    public string? UnlockCondition { get; init; }
    public bool IsSpecial { get; init; }

    /// <summary>What a boss has lost so far.</summary>
    public int Hp { get; init; }
    public int MaxHp { get; init; }
}
