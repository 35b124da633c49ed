namespace VEM.Engine;

/// <summary>A web page, reduced to what is read: texts, pictures and tables, one below the other.</summary>
public sealed class PageDocument
{
    public string Title { get; set; } = "";
    public List<PageBlock> Blocks { get; } = [];
}

/// <summary>One thing on a page.</summary>
public abstract record PageBlock
{
    /// <summary>The names under which links of the page find this place.</summary>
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

/// <param name="Depth">How many lists the text stands in.</param>
/// <param name="Number">An item's number in an ordered list; 0 in others.</param>
public sealed record PageText(PageTextKind Kind, List<PageSpan> Spans, int Depth = 0, int Number = 0) : PageBlock
{
    /// <summary>Where the whole text leads, when it is nothing but one link.</summary>
    public string? OnlyLink => Spans is [{ Link: { } link }, ..] && Spans.TrueForAll(span => span.Link == link) ? link : null;
}

/// <summary>A piece of a text. Line breaks stand in it as they are.</summary>
public sealed record PageSpan(string Text, bool IsBold = false, bool IsSmall = false, string? Link = null);

/// <param name="Width">The width that the page asks for, in units; 0 for the picture's own.</param>
public sealed record PagePicture(string Source, string Description, string? Link, float Width) : PageBlock;

public sealed record PageTable(List<List<PageCell>> Rows) : PageBlock;

public sealed record PageCell(List<PageSpan> Spans, bool IsHead);

/// <summary>A line across the page.</summary>
public sealed record PageLine : PageBlock;
