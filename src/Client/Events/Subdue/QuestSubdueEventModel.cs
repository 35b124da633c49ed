namespace VEM.Events;

/// <summary>The two counts of a mini event; each is also the position of its reward track.</summary>
public enum MiniSubdueEventCount
{
    Personal = 0,
    AllPerson = 1,
}

public sealed class QuestSubdueEventModel : ModelBase
{
    const int MiniPattern = 2;

    /// <summary>The position of the ladder's stage that is shown.</summary>
    public int SelectIndex { get; set; }
    public bool IsMiniSubdueEvent { get; private set; }

    /// <summary>Begins at the stage that was last left for; on a ladder that has changed, at the half beaten boss or else the newest.</summary>
    public void InjectData(SubdueEventDataModel data, int pattern)
    {
        IsMiniSubdueEvent = pattern == MiniPattern || data.HasCounts;
        int count = data.StageList.Count;
        SelectIndex = (data.IsEnded ? null : SubdueChoices.StageOfLadder(count))
            ?? (data.ChallengeIndex >= 0 ? data.ChallengeIndex : count - 1);
    }
}
