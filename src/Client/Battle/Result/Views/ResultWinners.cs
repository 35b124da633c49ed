namespace VEM.Battle;

/// <summary>The winning team, side by side below the banner.</summary>
[FromTemplate]
public sealed class ResultWinners : Component
{
    const float Step = 252;

    public TimelinePlayer Timeline = null!;
    ResultWinner[] winners = [];
    SceneObject bands = null!;
    SceneObject gauges = null!;
    SceneObject banner = null!;
    SceneObject confetti = null!;

    /// <summary>Prepares the winners, whom the timeline then shows. The task ends when their pictures are loaded.</summary>
    /// <param name="growth">The experience that the winners have gained. Winners who aren't in this list have no gauges.</param>
    public async Task Show((int Lane, BattleStartUnitListEntity Unit)[] team, BattleEndUnitDatumListEntity[] growth)
    {
        foreach (var (i, winner) in winners.Index())
        {
            winner.Object.SetActive(i < team.Length);
            winner.Place.LocalPosition = new Vector3(Step * (i - (team.Length - 1) / 2f), 0, 0);
        }
        await Task.WhenAll(
            winners.Zip(team, (winner, member) => winner.Show(member.Unit, Array.Find(growth, row => row.entry_line == member.Lane)))
        );
        Object.SetActive(true);
    }

    protected override void Start()
    {
        foreach (ResultWinner winner in winners.Where(winner => winner.Object.ActiveSelf))
            winner.SortInto(bands, gauges);
    }

    /// <summary>Shows one of the winners close up, and hides the others.</summary>
    public void CloseUp(int chosen)
    {
        banner.SetActive(false);
        bands.SetActive(false);
        gauges.SetActive(false);
        confetti.SetActive(true);
        foreach (var (i, winner) in winners.Index())
            winner.Object.SetActive(i == chosen);
        winners[chosen].ComeClose();
    }
}
