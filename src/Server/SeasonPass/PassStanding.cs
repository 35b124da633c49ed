namespace VEM.Server;

/// <summary>A player's progress in the current run of a season pass. It decides which rewards can be received.</summary>
sealed class PassStanding(Call call, Pass pass)
{
    public Pass Pass => pass;
    public Run Run { get; } = call.RunOf(ItemTable.Get(pass.Point).Period!);
    public int Points { get; } = HeldInRun(call, pass.Point);

    /// <summary>The number of cells with rewards to receive.</summary>
    public int DueCells => Cells(LastRow).Count(cell => Due(cell.Track, cell.Row) > 0);

    /// <summary>The points needed for the next row; -1 after the last row.</summary>
    public int NextNeed => Reached > LastRow ? -1 : pass.NeedOf(Reached);

    int LastRow => pass.Rows.Length - 1;
    int Reached => Points / pass.Step;
    Dictionary<int, int> Paid => call.Player.Get<SeasonPassBook>().Steps.Of(pass.Id, Run, call.Today);

    public bool IsOpen(int track) => track == 0 || (track < pass.Tracks && HeldInRun(call, pass.Keys[track - 1]) > 0);

    public bool Repeats(int row) => row == LastRow;

    public bool IsReceived(int track, int row) => Paid.GetValueOrDefault(track) > row && Due(track, row) == 0;

    /// <summary>How many times a cell's reward can be received now.</summary>
    public int Due(int track, int row) => IsOpen(track) ? Math.Max(0, StepsThrough(row) - Math.Max(row, Paid.GetValueOrDefault(track))) : 0;

    /// <summary>Marks all open rewards up to a row as received.</summary>
    /// <param name="need">The points that the row requires; 0 for all rows.</param>
    /// <returns>The rewards to give to the player.</returns>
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

    /// <summary>
    /// Returns how many of an item the player has, without those of a later run. These exist after the clock was set back.
    /// </summary>
    static int HeldInRun(Call call, int item)
    {
        DateTimeOffset end = call.EndOf(call.RunOf(ItemTable.Get(item).Period!).Last);
        return call
            .Player.Get<ItemBook>()
            .Passing(call.Now)
            .Where(lot => lot.Id == item && lot.Until!.Value.HasPassed(end))
            .Sum(lot => lot.Count);
    }

    Reward Pay(int track, int row) => pass.Rows[row].Gives[track].Times(Due(track, row));

    /// <summary>How many of the completed steps belong to this row or an earlier one.</summary>
    int StepsThrough(int row) => Repeats(row) ? Reached : Math.Min(Reached, row + 1);

    IEnumerable<(int Track, int Row)> Cells(int lastRow) =>
        from row in Enumerable.Range(0, lastRow + 1)
        from track in Enumerable.Range(0, pass.Tracks)
        select (track, row);
}
