namespace VEM.Events;

/// <summary>The state of a solo raid, as last reported by the server, and the rules for choosing a stage.</summary>
public sealed class SoloRaidEventDataModel : EventDataModel
{
    /// <summary>The stages whose boss is being fought.</summary>
    public int[] ChallengingStageIds { get; private set; } = [];
    public int MaxDailyClearCount { get; private set; }

    /// <summary>How many more times the normal stages can be cleared today.</summary>
    public int CurrentDailyClearCount { get; private set; }

    /// <summary>The normal stages in their order, then the challenge stage.</summary>
    public SoloRaidEventStageData[] Stages { get; private set; } = [];

    /// <summary>The position of the stage that the sortie screen shows.</summary>
    public int SelectStageIndex { get; set; }

    /// <summary>The round of a practice battle; 0 for a real one.</summary>
    public int Round { get; set; }

    /// <summary>
    /// The id of the profile from which the player went on to the trophies; "" for none. On the way back, the ranking and this profile open
    /// again.
    /// </summary>
    public string SelectOpenId { get; set; } = "";

    public bool IsMockBattle => Round > 0;
    public int UnlockedCount => Stages.Count(stage => stage.IsUnlock);
    public string BossNamePath => $"Assets/AssetBundles/Sprites/EventQuest/BossName/boss_name_{EventId}.png";
    public SoloRaidEventStageData SortieStage => Stages[Math.Clamp(SelectStageIndex, 0, Stages.Length - 1)];

    public void InjectData(SoloRaidEventTopEntity top)
    {
        Take(top);
        ChallengingStageIds = [.. top.challenge_stage.Select(stage => stage.challenge_stage_id)];
        (MaxDailyClearCount, CurrentDailyClearCount) = (top.max_challenge_count, top.challenge_count);
        Stages = [.. top.stage_list.Select(stage => new SoloRaidEventStageData(stage))];
    }

    /// <summary>Marks the boss of a stage as being fought, until the server reports a new state.</summary>
    public void NoteChallenge(SoloRaidEventStageData stage) => ChallengingStageIds = [.. ChallengingStageIds.Union([stage.StageId])];

    public bool IsChallenging(SoloRaidEventStageData stage) => ChallengingStageIds.Contains(stage.StageId);

    public (int Left, int Most) CountsOf(SoloRaidEventStageData stage) =>
        stage.IsChallengeStage ? (stage.ChallengeCount, stage.MaxChallengeCount) : (CurrentDailyClearCount, MaxDailyClearCount);

    /// <summary>Returns whether a stage can't be chosen, because the boss of another normal stage is being fought.</summary>
    public bool IsBarred(SoloRaidEventStageData stage) =>
        !stage.IsChallengeStage && !IsChallenging(stage) && Stages.Any(other => !other.IsChallengeStage && IsChallenging(other));

    /// <summary>Returns the position of the next stage in this direction that can be chosen; null if there is none.</summary>
    public int? Neighbour(int index, int step)
    {
        for (int next = index + step; next >= 0 && next < Stages.Length; next += step)
        {
            if (Stages[next].IsUnlock && !IsBarred(Stages[next]))
                return next;
        }
        return null;
    }

    /// <summary>
    /// Returns the position of the stage to show first. This is the stage that was shown last, unless another one is being fought or was
    /// unlocked since.
    /// </summary>
    /// <param name="unlockedBefore">How many stages were unlocked when the player left the screen.</param>
    public int ChooseStage(int leftAt, int unlockedBefore)
    {
        if (SelectOpenId.Length > 0)
            return Math.Clamp(leftAt, 0, Stages.Length - 1);
        if (unlockedBefore != UnlockedCount || Stages.ElementAtOrDefault(leftAt) is not { IsUnlock: true } left)
            return GetStageListIndex();
        int fought = Array.FindIndex(Stages, stage => IsChallenging(stage) && stage.IsChallengeStage == left.IsChallengeStage);
        return fought >= 0 ? fought : leftAt;
    }

    int GetStageListIndex()
    {
        if (Array.FindLastIndex(Stages, stage => stage.IsFirstView) is > 0 and int fresh)
            return fresh;
        if (ChallengingStageIds is [.., int fought])
            return Math.Max(0, Array.FindIndex(Stages, stage => stage.StageId == fought));
        int open = Array.FindLastIndex(Stages, stage => stage.IsUnlock && (CurrentDailyClearCount < 1 || !stage.IsChallengeStage));
        return open >= 0 ? open : Stages.Length - 1;
    }
}
