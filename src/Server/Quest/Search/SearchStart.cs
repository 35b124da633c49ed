/*
 * Gives a seasoned start its stage ranks from a table, offers the player's sisters to the all-skip
 * and grants the table's things; other starts are left alone.
 */
namespace VEM.Server;

/// <summary>Gives the seasoned start its progress in patrols and practices.</summary>
sealed class SearchStart : IStartPart
{
    sealed record StartTable([KeyOf(typeof(SearchTable), Keys = true)] Dictionary<int, int> Ranks, Reward[] Things);

    static readonly StartTable seasoned = Tables.Read<StartTable>("World/Starts/Seasoned/Search");

    public void Prepare(Call call, Start start)
    {
        if (start != Start.Seasoned)
            return;
        StageResults results = call.Searches().Stages;
        foreach (var (stage, rank) in seasoned.Ranks)
            results.Note(stage, rank, score: 0);
        // The sisters must be in their book before this runs. HelpSkips passes over those without
        // an extra, and adds none once MostSisters is reached.
        call.Player.Get<SisterBook>().Sisters.ForEach(call.HelpSkips);
        call.Grant(seasoned.Things);
    }
}
