namespace VEM.Server;

/// <summary>Where a player stands in the present run of a pass. Badges, cells and payment all ask here what is due.</summary>
sealed class PassStanding(Call call, Pass pass)
{
    public Pass Pass => pass;
    public Run Run { get; } = call.RunOf(ItemTable.Get(pass.Point).Period!);
    public int Points { get; } = call.Held(pass.Point);

    /// <summary>In how many cells something waits.</summary>
    public int DueCells => Cells(LastRow).Count(cell => Due(cell.Track, cell.Row) > 0);

    /// <summary>What is in them.</summary>
    public Reward[] Waiting => [.. Cells(LastRow).Where(cell => Due(cell.Track, cell.Row) > 0).Select(cell => Pay(cell.Track, cell.Row))];

    /// <summary>-1 once the last row is reached.</summary>
    public int NextNeed => Reached > LastRow ? -1 : pass.NeedOf(Reached);

    int LastRow => pass.Rows.Length - 1;
    int Reached => Points / pass.Step;
    Dictionary<int, int> Paid => call.Player.Get<SeasonPassBook>().Steps.Of(pass.Id, Run);

    public bool IsOpen(int track) => track == 0 || (track < pass.Tracks && call.Held(pass.Keys[track - 1]) > 0);

    public bool Repeats(int row) => row == LastRow;

    public bool IsReceived(int track, int row) => Paid.GetValueOrDefault(track) > row && Due(track, row) == 0;

    /// <summary>How often a cell can be received now.</summary>
    public int Due(int track, int row) => IsOpen(track) ? Math.Max(0, StepsThrough(row) - Math.Max(row, Paid.GetValueOrDefault(track))) : 0;

    /// <summary>Notes as paid what is due on all open tracks up to a row.</summary>
    /// <param name="need">The points that the row needs; 0 for all rows.</param>
    /// <returns>What the player is to be given.</returns>
    public Reward[] Take(int need)
    {
        int last = need == 0 ? LastRow : need / pass.Step - 1;
        if (need % pass.Step != 0 || last < 0 || last > LastRow || need > Points)
            return [];
        List<Reward> rewards = [];
        foreach (var (track, row) in Cells(last).Where(cell => Due(cell.Track, cell.Row) > 0))
        {
            rewards.Add(Pay(track, row));
            Paid[track] = StepsThrough(row);
        }
        return [.. rewards];
    }

    Reward Pay(int track, int row) => pass.Rows[row].Gives[track].Times(Due(track, row));

    /// <summary>How many of the steps that are reached lie in this row or before it.</summary>
    int StepsThrough(int row) => Repeats(row) ? Reached : Math.Min(Reached, row + 1);

    IEnumerable<(int Track, int Row)> Cells(int lastRow) =>
        from row in Enumerable.Range(0, lastRow + 1)
        from track in Enumerable.Range(0, pass.Tracks)
        select (track, row);
}
