namespace VEM.Server;

/// <summary>Gives the seasoned start its progress in the towers. In the extra tower, it is one floor below the upper floors.</summary>
sealed class TowerStart : IStartPart
{
    /// <summary>The best scores, from the lowest floor up.</summary>
    sealed record Climbed(int[] Normal, int[] Attribute, int[] Extra);

    static readonly Climbed scores = Tables.Read<Climbed>("World/Starts/Seasoned/Towers");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        Climb(call, TowerTable.Normal, scores.Normal);
        Climb(call, TowerTable.Lasting.First(tower => !tower.HasRanks), scores.Attribute);
        Climb(call, call.RunningTower(), scores.Extra);
    }

    static void Climb(Call call, Tower tower, int[] best)
    {
        call.Ascend(tower, best);
        call.AscentOf(tower).StepsGiven = tower.Steps?.Count(step => step.Need <= best.Sum()) ?? 0;
    }
}
