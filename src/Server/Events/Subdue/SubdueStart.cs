namespace VEM.Server;

/// <summary>
/// A player with <see cref="Start.Seasoned"/> has a half beaten boss in each subdue event, before the damage challenge in one and after it
/// in the other.
/// </summary>
sealed class SubdueStart : IStartPart
{
    /// <summary>How many bosses have been beaten, by quest.</summary>
    static readonly Dictionary<int, int> beaten = Tables.Read<Dictionary<int, int>>("World/Starts/Seasoned/Subdue");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        foreach (var (quest, count) in beaten)
        {
            GameEvent of = EventTable.Get(quest);
            EventProgress progress = new EventVisit(call, of).Progress;
            EventStage[] ladder = of.Tabs[0].Stages;
            foreach (EventStage stage in ladder.Take(count))
                progress.Stages.Note(stage.Id, rank: 1, score: 0);
            progress.Count = count;
            progress.StepsGiven[of.Tracks[0].Type] = of.Tracks[0].Steps.Count(step => step.Need <= count);
            progress.Wounds.Damage[ladder[count].Id] = ladder[count].MaxHp / 2;
        }
    }
}
