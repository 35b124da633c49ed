namespace VEM.Server;

/// <summary>A feature whose things are found on the main quest's stages, beside what these drop themselves.</summary>
public interface IMainStageFinds : IFeature
{
    /// <summary>The drops of one run by a team without bonuses, for the stage's list.</summary>
    IEnumerable<Reward> Promise(Call call, Stage stage);

    /// <summary>It is asked once for a win or a skip, and what it says is given.</summary>
    /// <returns>What all the runs bring, whatever the day's campaigns are.</returns>
    IEnumerable<Reward> Find(Call call, Stage stage, Team team, int runs);
}
