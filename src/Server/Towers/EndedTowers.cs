namespace VEM.Server;

/// <summary>Sends the rewards for the total score of an extra tower that has closed before the player saw its floors again.</summary>
sealed class EndedTowers : IRunEnd
{
    public void Settle(Call call)
    {
        foreach (Tower tower in TowerTable.Extra)
        foreach (var (number, ascent) in call.Player.Get<TowerBook>().Towers.Latest(tower.Id))
        {
            if (call.Today <= call.RunOf(tower.Extra!.Period).Row.Numbered(number).Last)
                continue;
            foreach (Tower.Step step in ascent.TakeSteps(tower))
                call.SendPresent(step.Reward, RunEnds.Unclaimed(tower.Name));
        }
    }
}
