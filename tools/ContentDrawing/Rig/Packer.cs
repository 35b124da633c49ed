namespace VEM.ContentBuilding.Rig;

/// <summary>Packs rectangles on a page, each as close to the top as those before it allow.</summary>
sealed class Packer(int width, int height)
{
    readonly List<(int X, int Y, int Width)> skyline = [(0, 0, width)];

    /// <summary>How much of the page's height is in use.</summary>
    public int Used { get; private set; }

    /// <returns>The position; null when the page is full.</returns>
    public (int X, int Y)? Place(int w, int h)
    {
        (int X, int Y, int Index)? best = null;
        for (int i = 0; i < skyline.Count; i++)
        {
            if (TopAt(i, w) is { } y && y + h <= height && (best is null || y < best.Value.Y))
                best = (skyline[i].X, y, i);
        }
        if (best is not { } found)
            return null;
        Cover(found.X, found.Y + h, w);
        Used = Math.Max(Used, found.Y + h);
        return (found.X, found.Y);
    }

    /// <summary>
    /// The nearest position to the top for a rectangle whose left edge is at a step of the skyline; null if it doesn't fit.
    /// </summary>
    int? TopAt(int index, int w)
    {
        if (skyline[index].X + w > width)
            return null;
        int top = 0,
            left = w;
        for (int i = index; left > 0; i++)
        {
            top = Math.Max(top, skyline[i].Y);
            left -= skyline[i].Width;
        }
        return top;
    }

    void Cover(int x, int y, int w)
    {
        int index = skyline.FindIndex(step => step.X == x);
        skyline.Insert(index, (x, y, w));
        int end = x + w;
        for (int i = index + 1; i < skyline.Count && skyline[i].X < end; )
        {
            (int stepX, int stepY, int stepWidth) = skyline[i];
            if (stepX + stepWidth <= end)
                skyline.RemoveAt(i);
            else
            {
                skyline[i] = (end, stepY, stepX + stepWidth - end);
                break;
            }
        }
    }
}
