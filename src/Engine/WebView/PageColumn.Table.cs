namespace VEM.Engine;

public sealed partial class PageColumn
{
    const float CellPadding = 12;

    SceneObject Table(PageTable table)
    {
        SceneObject whole = Row();
        float[] columns = ColumnWidths(table);
        float y = 0;
        foreach (List<PageCell> row in table.Rows)
            y += TableRow(whole, row, columns, y);
        Grow(whole, y + 4);
        return whole;
    }

    /// <summary>
    /// Distributes the width over the columns by their longest texts. A very long text doesn't squeeze the other columns.
    /// </summary>
    float[] ColumnWidths(PageTable table)
    {
        var wanted = new float[table.Rows.Max(row => row.Count)];
        var (size, weight, _) = PageLook.Of(PageTextKind.Body);
        foreach (List<PageCell> row in table.Rows)
        {
            for (int i = 0; i < row.Count; i++)
                wanted[i] = Math.Max(wanted[i], PageLines.Width(row[i].Spans, size, weight) + CellPadding * 2 + 2);
        }
        float free = width;
        int open = wanted.Length;
        // Narrow columns get the width that they need. The others share the rest equally.
        foreach (int i in Enumerable.Range(0, wanted.Length).OrderBy(i => wanted[i]))
        {
            wanted[i] = Math.Min(wanted[i], free / open);
            free -= wanted[i];
            open--;
        }
        float spare = free / wanted.Length;
        return [.. wanted.Select(column => column + spare)];
    }

    float TableRow(SceneObject whole, List<PageCell> row, float[] columns, float y)
    {
        var grounds = new List<Shape>();
        float height = 0;
        float x = 0;
        for (int i = 0; i < row.Count; i++)
        {
            // The last cell of a short row uses the remaining width.
            float own = i == row.Count - 1 ? columns[i..].Sum() : columns[i];
            Shape ground = Fill(whole, x, y, own, 0, row[i].IsHead ? Band : Plate);
            (ground.Outline, ground.OutlineWidth) = (Edge, 1.5f);
            grounds.Add(ground);
            height = Math.Max(height, Write(whole, row[i].Spans, PageTextKind.Body, x + CellPadding, y + 9, own - CellPadding * 2));
            x += own;
        }
        foreach (Shape ground in grounds)
            Grow(ground.Object, height + 18);
        return height + 18;
    }
}
