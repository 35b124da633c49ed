namespace VEM.Server;

/// <param name="Row">Its index in the box, from 0.</param>
public sealed record BoxRow(int Row, BoxPrize Prize, bool IsFeatured, int Left);

/// <summary>One box of a box gacha, with what the player has drawn from it.</summary>
/// <param name="index">From 0.</param>
public sealed class PrizeBox(EventVisit visit, int index)
{
    static int Last => BoxTable.Values.Fillings.Length - 1;

    readonly BoxProgress progress = ProgressOf(visit);
    readonly BoxPrize[] featured = BoxTable.Values.FeaturedOf(visit.Event).ElementAtOrDefault(index) ?? [];

    static BoxProgress ProgressOf(EventVisit visit) =>
        visit.Call.Player.Get<BoxBook>().Runs.Of(visit.Event.Id, visit.Run, visit.Call.Today);

    public static IEnumerable<PrizeBox> All(EventVisit visit) => Enumerable.Range(0, Last + 1).Select(each => new PrizeBox(visit, each));

    /// <summary>The current box.</summary>
    public static PrizeBox Current(EventVisit visit) => new(visit, Math.Min(ProgressOf(visit).Lap - 1, Last));

    public int Lap => index == Last ? Math.Max(progress.Lap, index + 1) : index + 1;

    public BoxRow[] Rows =>
        [
            .. featured
                .Concat(BoxTable.Values.Fillings[index])
                .Select((prize, row) => new BoxRow(row, prize, row < featured.Length, Math.Max(0, prize.Stock - DrawnOf(row)))),
        ];

    public int Left => Rows.Sum(row => row.Left);

    public bool CanBeLeft => index == Last ? Left == 0 : Rows.All(row => !row.IsFeatured || row.Left == 0);

    int DrawnOf(int row) => progress.Drawn.GetValueOrDefault(index)?.GetValueOrDefault(row) ?? 0;

    /// <summary>Draws one prize. All remaining ones are equally likely.</summary>
    public BoxRow Draw()
    {
        BoxRow drawn = visit.Call.Chance.Pick(Rows, row => row.Left);
        progress.Drawn.TryAdd(index, []);
        progress.Drawn[index][drawn.Row] = DrawnOf(drawn.Row) + 1;
        return drawn;
    }

    /// <summary>Replaces the box by the next one. The remaining prizes are lost.</summary>
    /// <exception cref="Refusal">It is too early.</exception>
    public void Leave()
    {
        if (!CanBeLeft)
            throw Refusal.Notice("まだ次のボックスへ更新できません。");
        progress.Lap++;
        progress.Drawn.Remove(Last);
    }
}
