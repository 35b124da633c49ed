/*
 * Builds the scene objects for a PageDocument, with one row for each block. Show removes the old
 * rows, takes over the width of its own object and lets Make choose a builder by the block's type
 * and kind. A builder creates a Row, adds shapes and texts to it, and sets the height with Grow
 * once Write has measured the text. Pictures are loaded meanwhile and set the height of their row
 * when they arrive. Touched links reach Follow through Lead.
 */
using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Arranges the blocks of a page below each other, with the width of its object.</summary>
public sealed partial class PageColumn : Component
{
    /// <summary>
    /// Rows by the names of their blocks. If a name occurs twice, the first row keeps it.
    /// </summary>
    readonly Dictionary<string, SceneObject> places = [];
    /// <summary>
    /// Set by Show and read by the builders. A later change of the object's size has no effect
    /// until Show runs again.
    /// </summary>
    float width;

    /// <summary>The colour of lines below headings, and of the marks before texts.</summary>
    public SKColor Mark { get; set; }

    /// <summary>The colour of the bands behind headings.</summary>
    public SKColor Band { get; set; }

    /// <summary>The colour of table cells and menu rows.</summary>
    public SKColor Plate { get; set; }
    /// <summary>
    /// The colour of the outlines of table cells and menu rows, and of horizontal lines.
    /// </summary>
    public SKColor Edge { get; set; }

    /// <summary>The colour of a menu row while its page is being loaded.</summary>
    public SKColor Touched { get; set; }

    /// <summary>The background colour of quotes.</summary>
    public SKColor Note { get; set; }

    /// <summary>
    /// Called with the address of a link that was touched, as it is written on the page. It returns whether that page is being loaded.
    /// </summary>
    public Func<string, bool>? Follow { get; set; }

    /// <summary>Loads a picture by its address on the page. Returns null if that fails.</summary>
    public Func<string, CancellationToken, Task<Sprite?>> Picture { get; set; } = (_, _) => Task.FromResult<Sprite?>(null);

    public void Show(PageDocument page)
    {
        // Goes through a copy, because destroying an object can change the list of children.
        foreach (SceneObject old in Object.Children.ToArray())
            old.DestroyNow();
        places.Clear();
        width = Place.Size.X;
        foreach (PageBlock block in page.Blocks)
        {
            SceneObject made = Make(block);
            foreach (string name in block.Names)
                places.TryAdd(name, made);
        }
    }

    /// <summary>The object for a named target of links on the page.</summary>
    public SceneObject? Find(string name) => places.GetValueOrDefault(name);

    /// <summary>
    /// The order matters: an item that is only a link has to be tested before other items, and the
    /// general text comes after the special kinds. Body texts and small headings arrive there, and
    /// horizontal lines at the last case.
    /// </summary>
    SceneObject Make(PageBlock block) =>
        block switch
        {
            PageText { Kind: PageTextKind.Item, OnlyLink: { } link } text => MenuRow(text, link),
            PageText { Kind: PageTextKind.Item } text => Item(text),
            PageText { Kind: PageTextKind.Heading1 } text => Heading1(text),
            PageText { Kind: PageTextKind.Heading2 } text => Heading2(text),
            PageText { Kind: PageTextKind.Quote or PageTextKind.Code } text => Boxed(text),
            PageText text => Plain(text),
            PagePicture picture => Framed(picture),
            PageTable table => Table(table),
            _ => Rule(),
        };

    // Parts ----------------------------------------------------------------------------------------------------------

    /// <summary>Creates a part of a block, positioned relative to the block's upper left corner.</summary>
    static SceneObject Part(SceneObject parent, float x, float y, float width, float height)
    {
        var part = new SceneObject("Part", parent);
        // Anchors and pivot are in the upper left corner, and the y axis points up. Callers count
        // downwards, so a y of 14 becomes -14.
        part.Place.AnchorMin = part.Place.AnchorMax = part.Place.Pivot = new Vector2(0, 1);
        part.Place.AnchoredPosition = new Vector2(x, -y);
        part.Place.SizeDelta = new Vector2(width, height);
        return part;
    }

    SceneObject Row(float height = 0) => Part(Object, 0, 0, width, height);

    /// <summary>
    /// Returns the shape so that callers can set an outline, or its height once they know that of
    /// the text.
    /// </summary>
    static Shape Fill(SceneObject parent, float x, float y, float width, float height, SKColor color, float corner = 0)
    {
        var shape = new Shape { Color = color, Corner = corner };
        Part(parent, x, y, width, height).Add(shape);
        return shape;
    }

    /// <returns>The height of the text.</returns>
    float Write(SceneObject parent, List<PageSpan> spans, PageTextKind kind, float x, float y, float width, bool showsLinks = true)
    {
        var (size, weight, color) = PageLook.Of(kind);
        // Starts without a height; PageLines.Write sets it to that of the broken lines, which is
        // then returned. The padding is up to the caller.
        SceneObject part = Part(parent, x, y, width, 0);
        var lines = new PageLines { Follow = Lead };
        part.Add(lines);
        lines.Write(spans, width, size, weight, color, showsLinks);
        return part.Place.SizeDelta.Y;
    }

    /// <summary>
    /// Reads Follow at the time of the touch, so it can be set or replaced after the page was
    /// built.
    /// </summary>
    bool Lead(string link) => Follow?.Invoke(link) ?? false;

    /// <summary>
    /// Sets the height rather than adding to it.
    /// </summary>
    static void Grow(SceneObject row, float height) => row.Place.SizeDelta = row.Place.SizeDelta with { Y = height };

    // Blocks ---------------------------------------------------------------------------------------------------------

    SceneObject Plain(PageText text)
    {
        SceneObject row = Row();
        float indent = text.Depth * PageLook.Indent;
        // The indent is taken off the width too, so the text ends at the column's right edge.
        Grow(row, Write(row, text.Spans, text.Kind, indent, 0, width - indent) + (text.Kind == PageTextKind.Heading3 ? 0 : 4));
        return row;
    }

    SceneObject Heading1(PageText text)
    {
        SceneObject row = Row();
        float height = Write(row, text.Spans, text.Kind, 0, 4, width);
        Fill(row, 0, height + 14, width, 3, Mark, 1.5f);
        Grow(row, height + 22);
        return row;
    }

    SceneObject Heading2(PageText text)
    {
        const float above = 14;
        SceneObject row = Row();
        // The band precedes the text among the children, but its height depends on the text, so it
        // begins with 0 and is set below.
        Shape band = Fill(row, 0, above, width, 0, Band, 8);
        // Includes 7 above and 9 below the text. A text of 30 gives a band of 46, a mark of 28
        // with 9 free at both ends, and a row of 62.
        float height = Write(row, text.Spans, text.Kind, 24, above + 7, width - 36) + 16;
        Grow(band.Object, height);
        Fill(row, 8, above + 9, 6, height - 18, Mark, 3);
        Grow(row, above + height + 2);
        return row;
    }

    SceneObject Item(PageText text)
    {
        SceneObject row = Row();
        // An item outside of a list has depth 0, but still needs one step of room for its mark.
        float indent = Math.Max(1, text.Depth) * PageLook.Indent;
        // The number fills the last step before the text. Its height is ignored, as the row
        // follows the text alone.
        if (text.Number > 0)
            Write(row, [new PageSpan($"{text.Number}.", IsBold: true)], text.Kind, indent - PageLook.Indent, 0, PageLook.Indent);
        else
            Fill(row, indent - 22, PageLook.Of(text.Kind).Size * 0.38f, 9, 9, Mark, 4.5f);
        Grow(row, Write(row, text.Spans, text.Kind, indent, 0, width - indent));
        return row;
    }

    /// <summary>An item that only consists of a link is shown as a menu entry, which can be touched anywhere.</summary>
    SceneObject MenuRow(PageText text, string link)
    {
        const float padding = 15;
        SceneObject row = Row();
        // The shape and the link belong to the row itself, not to a part, so they cover whatever
        // height it gets.
        row.Add(
            new Shape
            {
                Color = Plate,
                Corner = 14,
                Outline = Edge,
                OutlineWidth = 2,
                CatchesHits = true,
            }
        );
        row.Add(
            new PageLink
            {
                Target = link,
                Follow = Lead,
                Touched = Touched,
            }
        );
        List<PageSpan> title = [.. text.Spans.Select(span => span with { IsBold = !span.IsSmall })];
        // The text has 24 free on its left and 60 on its right, where the arrow goes. Its links
        // are off, so the row's PageLink handles the touch.
        float height = Write(row, title, text.Kind, 24, padding, width - 84, showsLinks: false) + padding * 2;
        Write(row, [new PageSpan("›", IsBold: true)], PageTextKind.Heading1, width - 40, height / 2 - 23, 24);
        Grow(row, height);
        return row;
    }

    SceneObject Boxed(PageText text)
    {
        const float padding = 16;
        SceneObject row = Row();
        row.Add(new Shape { Color = Note, Corner = 12 });
        // The text begins at 26, beside the bar, and ends 16 before the right edge.
        Grow(row, Write(row, text.Spans, text.Kind, padding + 10, padding, width - padding * 2 - 10) + padding * 2);
        // Must follow Grow, as it reads the new height: a text of 60 gives a row of 92 and a bar
        // from 10 to 82.
        Fill(row, 8, 10, 5, row.Place.SizeDelta.Y - 20, Mark, 2.5f);
        return row;
    }

    SceneObject Rule()
    {
        SceneObject row = Row(20);
        Fill(row, 0, 9, width, 2, Edge, 1);
        return row;
    }

    SceneObject Framed(PagePicture picture)
    {
        SceneObject row = Row();
        // Not awaited, so the row is returned while the picture may still be loading, and has no
        // height until then.
        ShowPicture(row, picture).Forget();
        return row;
    }

    async Task ShowPicture(SceneObject row, PagePicture picture)
    {
        Sprite? sprite = await Picture(picture.Source, row.Gone);
        // Another page can have been shown during the wait. Nothing may be added to a row that was
        // destroyed.
        if (row.IsDestroyed)
            return;
        if (sprite is null)
        {
            // The description replaces the picture and keeps its link. Without one, the row stays
            // at height 0.
            if (picture.Description.Length > 0)
            {
                var note = new PageSpan(picture.Description, IsSmall: true, Link: picture.Link);
                Grow(row, Write(row, [note], PageTextKind.Body, 0, 0, width));
            }
            return;
        }
        // A picture is never wider than the column, and its proportions are kept. In a column of
        // 800, one of 1000 by 500 is shown as 800 by 400; if the page specifies a width of 200, as
        // 200 by 100.
        float shown = Math.Min(width, picture.Width > 0 ? picture.Width : sprite.Size.X);
        float height = shown * sprite.Size.Y / Math.Max(1, sprite.Size.X);
        SceneObject part = Part(row, (width - shown) / 2, 0, shown, height);
        part.Add(new Image { Sprite = sprite, CatchesHits = picture.Link is not null });
        if (picture.Link is { } link)
            part.Add(
                new PageLink
                {
                    Target = link,
                    Follow = Lead,
                    Touched = Touched,
                }
            );
        Grow(row, height);
    }
}
