namespace VEM.Engine;

/// <summary>The visible content of a web page: texts, pictures and tables, one below the other.</summary>
public sealed class PageDocument
{
    public string Title { get; set; } = "";
    public List<PageBlock> Blocks { get; } = [];
}

/// <summary>One block of a page.</summary>
public abstract record PageBlock
{
    /// <summary>The names by which links on the page refer to this block.</summary>
    public List<string> Names { get; init; } = [];
}

public enum PageTextKind
{
    Body,
    Heading1,
    Heading2,
    Heading3,
    Item,
    Quote,
    Code,
}

/// <param name="Depth">The number of lists that contain the text.</param>
/// <param name="Number">The number of an item in an ordered list; 0 in other lists.</param>
public sealed record PageText(PageTextKind Kind, List<PageSpan> Spans, int Depth = 0, int Number = 0) : PageBlock
{
    /// <summary>The target of the link if the whole text is one link; otherwise null.</summary>
    public string? OnlyLink => Spans is [{ Link: { } link }, ..] && Spans.TrueForAll(span => span.Link == link) ? link : null;
}

/// <summary>A part of a text. It can contain line breaks.</summary>
public sealed record PageSpan(string Text, bool IsBold = false, bool IsSmall = false, string? Link = null);

/// <param name="Width">The width in units that the page specifies; 0 for that of the picture.</param>
public sealed record PagePicture(string Source, string Description, string? Link, float Width) : PageBlock;

public sealed record PageTable(List<List<PageCell>> Rows) : PageBlock;

public sealed record PageCell(List<PageSpan> Spans, bool IsHead);

/// <summary>A horizontal line.</summary>
public sealed record PageLine : PageBlock;
