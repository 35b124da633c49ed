/*
 * Turns the tokens of a page into a flat list of blocks. Read passes each token to Take, which
 * keeps a stack of open elements and collects texts in a SpanWriter; EndText makes a block of them
 * when a block element begins or ends. The stack decides the kind, depth, link and weight of a
 * text. While a table cell is current, its text goes into the cell instead of onto the page.
 * EndText reads the stack and the cell, so it has to run before either of them changes.
 */
using System.Globalization;

namespace VEM.Engine;

/// <summary>
/// Reads the content of a page, without scripts and styles. A library isn't needed for it: pages have only headings, texts, links, lists,
/// tables and pictures. Elements that are unknown, not closed, or closed twice are accepted.
/// </summary>
public sealed class HtmlReader
{
    /// <summary>
    /// Elements that finish the collected text both when they begin and when they end. Start and
    /// End test rows and cells separately, and hr only counts at its start.
    /// </summary>
    static readonly HashSet<string> blocks =
    [
        "p",
        "div",
        "section",
        "article",
        "header",
        "footer",
        "main",
        "nav",
        "aside",
        "address",
        "figure",
        "figcaption",
        "form",
        "body",
        "blockquote",
        "pre",
        "h1",
        "h2",
        "h3",
        "h4",
        "h5",
        "h6",
        "ul",
        "ol",
        "li",
        "dl",
        "dt",
        "dd",
        "table",
        "caption",
    ];

    /// <summary>
    /// Elements that end an open one of the same kind when they begin, and the elements in which the search for it stops.
    /// </summary>
    static readonly Dictionary<string, (string[] Ended, string[] Within)> closers = new()
    {
        ["p"] = (["p"], ["li", "dd", "td", "th", "blockquote"]),
        ["li"] = (["li"], ["ul", "ol"]),
        ["dt"] = (["dt", "dd"], ["dl"]),
        ["dd"] = (["dt", "dd"], ["dl"]),
        ["tr"] = (["tr"], ["table"]),
        ["td"] = (["td", "th"], ["tr"]),
        ["th"] = (["td", "th"], ["tr"]),
    };

    /// <summary>Elements without a closing tag.</summary>
    static readonly HashSet<string> single = ["br", "hr", "img", "meta", "link", "input", "wbr", "col", "source", "base"];

    /// <summary>
    /// Deeper elements are still handled when they begin, but they aren't put on the stack, which
    /// limits the searches through it.
    /// </summary>
    const int DeepestNesting = 200;

    readonly PageDocument page = new();
    readonly List<Element> open = [];
    readonly SpanWriter text = new();
    /// <summary>
    /// Names that wait for the next block; Add hands them over.
    /// </summary>
    readonly List<string> names = [];
    PageTable? table;
    /// <summary>
    /// The cell that receives texts and picture descriptions. While it is null, texts become blocks
    /// of the page, even if a table is open.
    /// </summary>
    PageCell? cell;

    sealed class Element(string name)
    {
        public string Name => name;
        public string? Link { get; init; }

        /// <summary>The number of items in a list, and of texts in an item.</summary>
        public int Items { get; set; }
        public int Texts { get; set; }
    }

    public static PageDocument Read(string html)
    {
        var reader = new HtmlReader();
        foreach (HtmlToken token in HtmlTokens.Read(html))
            reader.Take(token);
        // Text after the last tag is still in the writer, and an unclosed table isn't on the page
        // yet. The text goes first because it can belong to the table's last cell.
        reader.EndText();
        reader.EndTable();
        return reader.page;
    }

    void Take(HtmlToken token)
    {
        switch (token.Kind)
        {
            // A title isn't part of the visible blocks, so its text bypasses the writer.
            case HtmlTokenKind.Text when IsIn("title"):
                page.Title += token.Value.Trim();
                break;
            case HtmlTokenKind.Text:
                text.Write(token.Value, IsIn("b", "strong", "th", "dt"), IsIn("small"), Link, IsIn("pre"));
                break;
            case HtmlTokenKind.Start:
                Start(token);
                break;
            default:
                End(token.Value);
                break;
        }
    }

    /// <summary>
    /// The innermost open anchor decides. One without an address gives null, even inside another
    /// link.
    /// </summary>
    string? Link => open.FindLast(element => element.Name == "a")?.Link;

    bool IsIn(params ReadOnlySpan<string> elements)
    {
        foreach (Element element in open)
        {
            if (elements.Contains(element.Name))
                return true;
        }
        return false;
    }

    void Start(HtmlToken token)
    {
        string name = token.Value;
        // Closes what the new element ends implicitly. In "<ul><li>one<li>two", the second li ends
        // the first, so "one" becomes an item of its own. In a nested list the search meets the
        // inner ul first, and the outer li stays open.
        if (closers.TryGetValue(name, out var closer))
            EndOpen(closer.Ended, closer.Within);
        if (blocks.Contains(name) || name is "hr" or "tr" or "td" or "th")
            EndText();
        // Runs after the preceding text was ended, so the name of a block element goes to its own
        // content. Inline elements don't end the text, so their names go to the block that is
        // being collected.
        if ((token["id"] ?? (name == "a" ? token["name"] : null)) is { Length: > 0 } place)
            names.Add(place);
        switch (name)
        {
            case "br":
                text.Break();
                break;
            case "hr":
                Add(new PageLine());
                break;
            case "img":
                AddPicture(token);
                break;
            case "table":
                // A table within a table ends the outer one, which is put on the page first.
                EndTable();
                table = new PageTable([]);
                break;
            case "tr":
                table?.Rows.Add([]);
                break;
            case "td" or "th" when table is not null:
                cell = new PageCell([], name == "th");
                // A cell without a row before it still needs one to be added to.
                if (table.Rows.Count == 0)
                    table.Rows.Add([]);
                table.Rows[^1].Add(cell);
                break;
            // The count is kept by the innermost list, so nested lists number their items
            // independently. An li outside of a list isn't counted.
            case "li" when open.FindLast(element => element.Name is "ul" or "ol") is { } list:
                list.Items++;
                break;
        }
        // Elements without a closing tag must stay off the stack, as nothing would take them off
        // again.
        if (!single.Contains(name) && open.Count < DeepestNesting)
            open.Add(new Element(name) { Link = token["href"] });
    }

    void EndOpen(string[] ended, string[] within)
    {
        // The nearest match of either group decides: if it is a boundary, nothing is ended.
        Element? nearest = open.FindLast(element => ended.Contains(element.Name) || within.Contains(element.Name));
        if (nearest is not null && ended.Contains(nearest.Name))
            End(nearest.Name);
    }

    void End(string name)
    {
        // The index is -1 for a closing tag without an open element. Such a tag still ends the
        // text, but leaves the stack as it is.
        int at = open.FindLastIndex(element => element.Name == name);
        if (blocks.Contains(name) || name is "td" or "th" or "tr")
            EndText();
        if (name == "table")
            EndTable();
        // Only after EndText, which has just put the last text into this cell.
        if (name is "td" or "th" or "tr")
            cell = null;
        // Also closes everything inside the element: with ul, li and b open, "</li>" leaves only
        // ul.
        if (at >= 0)
            open.RemoveRange(at, open.Count - at);
    }

    /// <summary>Adds the collected text to the page, or to the current table cell.</summary>
    void EndText()
    {
        List<PageSpan> spans = text.Take();
        // Without text there is no block, and waiting names stay for the next one.
        if (spans.Count == 0)
            return;
        if (cell is not null)
        {
            // A further paragraph in the same cell begins on a new line.
            if (cell.Spans.Count > 0)
                cell.Spans.Add(new PageSpan("\n"));
            cell.Spans.AddRange(spans);
            return;
        }
        // An item in an ol that is inside the li of a ul has depth 2.
        int depth = open.Count(element => element.Name is "ul" or "ol" or "dd");
        PageTextKind kind = Kind();
        int number = 0;
        if (kind == PageTextKind.Item)
        {
            // Further texts of an item are below the first one, without a mark.
            if (open.FindLast(element => element.Name == "li")!.Texts++ > 0)
                kind = PageTextKind.Body;
            else if (open.FindLast(element => element.Name is "ul" or "ol") is { Name: "ol" } list)
                number = list.Items;
        }
        Add(new PageText(kind, spans, depth, number));
    }

    /// <summary>
    /// The innermost element with a kind wins. A p in an li gives an item, since p has no kind, but
    /// an h2 in an li gives a heading.
    /// </summary>
    PageTextKind Kind()
    {
        for (int i = open.Count - 1; i >= 0; i--)
        {
            PageTextKind? kind = open[i].Name switch
            {
                "h1" => PageTextKind.Heading1,
                "h2" => PageTextKind.Heading2,
                "h3" or "h4" or "h5" or "h6" => PageTextKind.Heading3,
                "li" => PageTextKind.Item,
                "blockquote" => PageTextKind.Quote,
                "pre" => PageTextKind.Code,
                _ => null,
            };
            if (kind is not null)
                return kind.Value;
        }
        return PageTextKind.Body;
    }

    void AddPicture(HtmlToken token)
    {
        string description = token["alt"] ?? "";
        // Cells hold only spans, so a picture in one is replaced by its description, as is a
        // picture without a source.
        if (cell is not null || token["src"] is not { Length: > 0 } source)
        {
            text.Write(description, isBold: false, isSmall: false, Link, keepsSpace: false);
            return;
        }
        // The text before the picture has to become a block first, or it would end up below it.
        EndText();
        // A missing width, or one such as "50%", fails to parse and leaves 0, which stands for the
        // picture's own width.
        float.TryParse(token["width"], NumberStyles.Float, CultureInfo.InvariantCulture, out float width);
        Add(new PagePicture(source, description, Link, Math.Max(0, width)));
    }

    void EndTable()
    {
        cell = null;
        // A table without cells is dropped and empty rows are removed. PageColumn relies on this
        // when it divides the width by the number of columns.
        if (table is { } ended && ended.Rows.Exists(row => row.Count > 0))
        {
            ended.Rows.RemoveAll(row => row.Count == 0);
            Add(ended);
        }
        table = null;
    }

    void Add(PageBlock block)
    {
        block.Names.AddRange(names);
        names.Clear();
        page.Blocks.Add(block);
    }
}
