namespace VEM.Server;

/// <summary>A feature that adds drops to the main quest's stages, such as an event.</summary>
public interface IMainStageDrops : IFeature
{
    /// <summary>The drops of one run without team bonuses, for the list in the stage's detail.</summary>
    IEnumerable<Reward> Promise(Call call, Stage stage);

    /// <summary>Called once for each win or skip. What it returns is given to the player.</summary>
    /// <returns>The drops of all runs together. Campaigns don't change them.</returns>
    IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs);
}
