namespace VEM.Quest;

/// <summary>Whether the chosen stage can be skipped, how many runs in one skip, and with which ticket.</summary>
public sealed class StageDetailSkipData
{
    /// <summary>The ticket's picture; "" if no ticket is needed.</summary>
    public string IllustId { get; private set; } = "";

    /// <summary>The number of tickets for one run; negative if no ticket is needed.</summary>
    public int CostCount { get; private set; }
    public int HaveCount { get; private set; }
    public int SkipLimit { get; private set; }
    public bool IsSkip { get; private set; }
    public bool UnlockSkip { get; private set; }

    /// <summary>Sets the values from the server's answer. If it has no data for a skip, the stage can't be skipped.</summary>
    public void InjectData(QuestStageDetailSkipDataEntity? entity, bool isSkip, bool unlockSkip)
    {
        (IsSkip, UnlockSkip) = entity is null ? (false, false) : (isSkip, unlockSkip);
        if (entity is not null)
        {
            IllustId = entity.item_illust_id ?? "";
            CostCount = entity.cost_count;
            HaveCount = entity.have_count;
            SkipLimit = entity.skip_limit;
        }
    }

    public void UpdateHaveCount(int count) => HaveCount = count;
}
