namespace VEM.Battle;

/// <summary>The team that has won, side by side under the banner.</summary>
public sealed class ResultWinners : Component
{
    const float Step = 252;

    [FromTemplate]
    public TimelinePlayer Timeline = null!;

    [FromTemplate]
    ResultWinner[] winners = [];

    [FromTemplate]
    SceneObject bands = null!;

    [FromTemplate]
    SceneObject gauges = null!;

    [FromTemplate]
    SceneObject banner = null!;

    [FromTemplate]
    SceneObject confetti = null!;

    /// <summary>Ends when their pictures are there; the timeline then brings them in.</summary>
    /// <param name="growth">By lane; a winner without a row shows no gauges.</param>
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

    /// <summary>One of them comes close, and the others go.</summary>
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
