namespace VEM.Events;

/// <summary>
/// The two counts of a small subdue event: the player's victories, and those of all players. The values are also the positions of their
/// reward tracks.
/// </summary>
public enum MiniSubdueEventCount
{
    Personal = 0,
    AllPerson = 1,
}

public sealed class QuestSubdueEventModel : ModelBase
{
    const int MiniPattern = 2;

    /// <summary>The position of the shown stage in the ladder, which is the event's row of bosses.</summary>
    public int SelectIndex { get; set; }
    public bool IsMiniSubdueEvent { get; private set; }

    /// <summary>
    /// Chooses the stage to show first: the one that the player fought last. If the event has ended or the number of stages has changed
    /// since, it is the one whose boss was hurt but not beaten, or else the newest.
    /// </summary>
    public void InjectData(SubdueEventDataModel data, int pattern)
    {
        IsMiniSubdueEvent = pattern == MiniPattern || data.HasCounts;
        int count = data.StageList.Count;
        SelectIndex = (data.IsEnded ? null : SubdueChoices.StageOfLadder(count))
            ?? (data.ChallengeIndex >= 0 ? data.ChallengeIndex : count - 1);
    }
}
