using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Finds the parts of the picture that have changed since the last frame. On most screens only little moves. Without a graphics card,
/// drawing nothing else takes a fraction of the time.
/// </summary>
sealed class PictureChanges
{
    /// <summary>The picture is divided into squares of this many pixels. Software OpenGL draws in the same ones.</summary>
    const int Square = 64;

    /// <summary>If a larger fraction of the picture has changed, it is quicker to draw all of it.</summary>
    const float Most = 0.6f;

    const int MostParts = 40;

    /// <summary>How far objects that have appeared or disappeared can shift the others in the list.</summary>
    const int Nearness = 40;

    readonly record struct Item(int Look, SKRectI Area);

    /// <param name="Start">The number of items behind it.</param>
    readonly record struct Cover(SceneObject Object, SKRectI Area, int Start);

    /// <param name="Cover">The opaque object that hides everything before it there; null if there is none.</param>
    public readonly record struct Part(SKRectI Area, SceneObject? Cover);

    sealed class Frame
    {
        public readonly List<Item> Items = [];
        public readonly List<Cover> Covers = [];

        public void Clear()
        {
            Items.Clear();
            Covers.Clear();
        }
    }

    Frame before = new();
    Frame now = new();
    (int Width, int Height) size;

    /// <summary>Whether each square has changed.</summary>
    bool[] changed = [];

    /// <summary>The number of each changed square's cover, or -1.</summary>
    int[] covers = [];
    int serial;

    int Columns => (size.Width + Square - 1) / Square;

    /// <summary>What <see cref="Find"/> has found. The parts don't overlap.</summary>
    public List<Part> Parts { get; } = [];

    /// <summary>Must be called before everything visible is added, in drawing order.</summary>
    /// <returns>Whether there is a last frame of this size.</returns>
    public bool Begin(int width, int height)
    {
        (before, now) = (now, before);
        now.Clear();
        if (size == (width, height))
            return before.Items.Count > 0;
        size = (width, height);
        changed = new bool[Columns * ((height + Square - 1) / Square)];
        covers = new int[changed.Length];
        return false;
    }

    /// <param name="look">A hash of everything that determines how it looks; null if it looks different in every frame.</param>
    /// <param name="area">The pixels that it can cover.</param>
    public void Add(int? look, SKRectI area)
    {
        area = SKRectI.Intersect(area, SKRectI.Create(size.Width, size.Height));
        if (area is { Width: > 0, Height: > 0 })
            now.Items.Add(new Item(look ?? ++serial, area));
    }

    /// <summary>For what can be anywhere.</summary>
    public void AddUnknown() => Add(null, SKRectI.Create(size.Width, size.Height));

    /// <param name="area">The pixels in which nothing is visible that was added before.</param>
    public void AddCover(SceneObject cover, SKRectI area)
    {
        if (!area.IsEmpty)
            now.Covers.Add(new Cover(cover, area, now.Items.Count));
    }

    /// <summary>Must be called when a frame was drawn without a comparison.</summary>
    public void Forget() => now.Clear();

    /// <returns>Whether it is worthwhile to draw only the <see cref="Parts"/>.</returns>
    public bool Find()
    {
        Parts.Clear();
        Array.Clear(changed);
        MarkDifferences();
        if (changed.AsSpan().Count(true) > Most * changed.Length)
            return false;
        FindCovers();
        Collect();
        return Parts.Count <= MostParts;
    }

    void MarkDifferences()
    {
        (List<Item> olds, List<Item> news) = (before.Items, now.Items);
        (int old, int next) = (0, 0);
        while (old < olds.Count || next < news.Count)
        {
            if (old < olds.Count && next < news.Count && olds[old] == news[next])
            {
                (old, next) = (old + 1, next + 1);
                continue;
            }
            bool isGone = old < olds.Count && !IsNear(news, next, olds[old]);
            bool isNew = next < news.Count && !IsNear(olds, old, news[next]);
            bool isMoved = !isGone && !isNew;
            if (isGone || isMoved)
                Mark(before, old++);
            if (isNew || isMoved)
                Mark(now, next++);
        }
    }

    static bool IsNear(List<Item> items, int from, Item item) => items.IndexOf(item, from, Math.Min(Nearness, items.Count - from)) >= 0;

    /// <summary>Marks the squares in which an item is visible.</summary>
    void Mark(Frame frame, int item)
    {
        SKRectI area = frame.Items[item].Area;
        int columns = Columns;
        for (int y = area.Top / Square; y * Square < area.Bottom; y++)
        {
            for (int x = area.Left / Square; x * Square < area.Right; x++)
            {
                int square = y * columns + x;
                int cover = changed[square] ? -1 : LastCover(frame, square);
                bool isHidden = cover >= 0 && frame.Covers[cover].Start > item;
                changed[square] |= !isHidden;
            }
        }
    }

    void FindCovers()
    {
        for (int i = 0; i < changed.Length; i++)
        {
            if (changed[i])
                covers[i] = LastCover(now, i);
        }
    }

    /// <returns>The number of the last cover that hides a whole square, or -1.</returns>
    int LastCover(Frame frame, int square)
    {
        SKRectI area = Pixels(square, 1, 1);
        int cover = frame.Covers.Count - 1;
        while (cover >= 0 && !frame.Covers[cover].Area.Contains(area))
            cover--;
        return cover;
    }

    SKRectI Pixels(int square, int width, int height)
    {
        (int left, int top) = (square % Columns * Square, square / Columns * Square);
        return new SKRectI(left, top, Math.Min(left + width * Square, size.Width), Math.Min(top + height * Square, size.Height));
    }

    /// <summary>
    /// Joins the changed squares with the same cover to rectangles that are as large as possible, because what overlaps several is drawn
    /// several times.
    /// </summary>
    void Collect()
    {
        int columns = Columns;
        for (int i = 0; i < changed.Length; i++)
        {
            if (!changed[i])
                continue;
            (int width, int height) = LargestFrom(i);
            for (int y = 0; y < height; y++)
                changed.AsSpan(i + y * columns, width).Clear();
            Parts.Add(new Part(Pixels(i, width, height), covers[i] < 0 ? null : now.Covers[covers[i]].Object));
        }
    }

    /// <summary>The size of the largest rectangle of changed squares with the same cover that has this one in its upper left corner.</summary>
    (int Width, int Height) LargestFrom(int first)
    {
        int columns = Columns;
        (int Width, int Height) largest = default;
        int height = int.MaxValue;
        for (int i = first; i / columns == first / columns && i < changed.Length && IsAlike(i); i++)
        {
            int below = i;
            while (below < changed.Length && IsAlike(below))
                below += columns;
            height = Math.Min(height, (below - i) / columns);
            int width = i - first + 1;
            if (width * height > largest.Width * largest.Height)
                largest = (width, height);
        }
        return largest;

        bool IsAlike(int square) => changed[square] && covers[square] == covers[first];
    }
}
