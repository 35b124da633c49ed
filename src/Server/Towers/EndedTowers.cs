namespace VEM.Server;

/// <summary>Sends the rewards for the total score of an extra tower that has closed before the player saw its floors again.</summary>
sealed class EndedTowers : IRunEnd
{
    public void Settle(Call call)
    {
        foreach (Tower tower in TowerTable.Extra)
        {
            if (
                call.Player.Get<TowerBook>().Towers.GetValueOrDefault(tower.Id) is not { } kept
                || call.Today <= call.RunOf(tower.Extra!.Period).Row.Numbered(kept.Number).Last
            )
                continue;
            foreach (Tower.Step step in kept.Value.TakeSteps(tower))
                call.SendPresent(step.Reward, RunEnds.Unclaimed(tower.Name));
        }
    }
}
