/*
 * Cuts a page into text and tags in one pass, while HtmlReader enumerates the result. At each '<',
 * Read asks TagEnd whether a tag begins there; ReadTag then takes out its name and attributes, and
 * EndOf jumps over contents that aren't shown. Entities are resolved after the cutting, so an
 * escaped '<' can't begin a tag.
 */
using System.Net;

namespace VEM.Engine;

enum HtmlTokenKind
{
    Text,
    Start,
    End,
}

/// <param name="Value">The text with resolved entities, or the name of the element in lower case.</param>
readonly record struct HtmlToken(HtmlTokenKind Kind, string Value, Dictionary<string, string>? Attributes = null)
{
    /// <summary>
    /// Null if the attribute is missing, but an empty string if it is there without a value.
    /// </summary>
    public string? this[string attribute] => Attributes?.GetValueOrDefault(attribute);
}

/// <summary>Splits a page into tags and text. Everything that isn't a valid tag is text.</summary>
static class HtmlTokens
{
    /// <summary>The maximum length of a tag, so that pages with an open quote are still read quickly.</summary>
    const int LongestTag = 8192;

    /// <summary>Elements whose contents are not shown.</summary>
    static readonly HashSet<string> skipped = ["script", "style", "template", "svg", "iframe", "object", "select", "textarea", "noscript"];

    public static IEnumerable<HtmlToken> Read(string html)
    {
        // The start of the text that hasn't been returned yet. It only moves on when a tag has
        // been read.
        int text = 0;
        for (int i = 0; i < html.Length; )
        {
            // A '<' that begins no tag, as in "a < b", gives -1 and stays part of the surrounding
            // text.
            int end = html[i] == '<' ? TagEnd(html, i) : -1;
            if (end < 0)
            {
                i++;
                continue;
            }
            if (i > text)
                yield return new HtmlToken(HtmlTokenKind.Text, WebUtility.HtmlDecode(html[text..i]));
            // Comments and declarations give null: they end the text before them, but return no
            // token.
            if (ReadTag(html[(i + 1)..end]) is { } tag)
            {
                yield return tag;
                // Moves the end to that of the closing tag, so neither the contents nor an end
                // token are returned. A self-closed element such as "<svg/>" has no contents to
                // skip.
                if (tag.Kind == HtmlTokenKind.Start && skipped.Contains(tag.Value) && html[end - 1] != '/')
                    end = EndOf(html, tag.Value, end);
            }
            i = Math.Min(html.Length, end + 1);
            text = i;
        }
        if (text < html.Length)
            yield return new HtmlToken(HtmlTokenKind.Text, WebUtility.HtmlDecode(html[text..]));
    }

    /// <summary>The end of the tag that begins here; -1 if it isn't closed.</summary>
    static int TagEnd(string html, int start)
    {
        // Handled first, because a comment can contain '>' and be longer than a tag may be. One
        // that isn't closed takes the rest of the page.
        if (html.AsSpan(start).StartsWith("<!--"))
            return html.IndexOf("-->", start + 4, StringComparison.Ordinal) is >= 0 and int close ? close + 2 : html.Length - 1;
        if (start + 1 >= html.Length || !(char.IsAsciiLetter(html[start + 1]) || html[start + 1] is '/' or '!' or '?'))
            return -1;
        char quote = '\0';
        int limit = Math.Min(html.Length, start + LongestTag);
        for (int i = start + 1; i < limit; i++)
        {
            char c = html[i];
            // Within quotes '>' doesn't end the tag, so that title="a > b" stays whole. A quote
            // only opens directly after '=', so a stray apostrophe can't hide the end.
            if (quote != '\0')
                quote = c == quote ? '\0' : quote;
            else if ((c is '"' or '\'') && html[i - 1] == '=')
                quote = c;
            else if (c == '>')
                return i;
        }
        return -1;
    }

    static HtmlToken? ReadTag(string tag)
    {
        if (tag.Length == 0 || tag[0] is '!' or '?')
            return null;
        bool isEnd = tag[0] == '/';
        int at = isEnd ? 1 : 0;
        string name = Word(tag, ref at).ToLowerInvariant();
        // Attributes of a closing tag are ignored.
        if (isEnd)
            return new HtmlToken(HtmlTokenKind.End, name);
        return new HtmlToken(HtmlTokenKind.Start, name, ReadAttributes(tag, at));
    }

    static Dictionary<string, string>? ReadAttributes(string tag, int at)
    {
        Dictionary<string, string>? attributes = null;
        while (at < tag.Length)
        {
            // Word stops at these characters without taking them, so they must be skipped here or
            // the loop would never advance.
            if (char.IsWhiteSpace(tag[at]) || tag[at] is '/' or '=')
            {
                at++;
                continue;
            }
            string name = Word(tag, ref at).ToLowerInvariant();
            SkipSpace(tag, ref at);
            // Remains empty for an attribute without '='. If an attribute occurs twice, the first
            // value is kept.
            string value = "";
            if (at < tag.Length && tag[at] == '=')
            {
                at++;
                SkipSpace(tag, ref at);
                value = Value(tag, ref at);
            }
            (attributes ??= []).TryAdd(name, WebUtility.HtmlDecode(value));
        }
        return attributes;
    }

    static void SkipSpace(string tag, ref int at)
    {
        while (at < tag.Length && char.IsWhiteSpace(tag[at]))
            at++;
    }

    static string Word(string tag, ref int at)
    {
        int start = at;
        while (at < tag.Length && !char.IsWhiteSpace(tag[at]) && tag[at] is not ('=' or '/'))
            at++;
        return tag[start..at];
    }

    static string Value(string tag, ref int at)
    {
        if (at < tag.Length && tag[at] is '"' or '\'')
        {
            int close = tag.IndexOf(tag[at], at + 1);
            // A quote that isn't closed takes the rest of the tag. The position then lies one
            // behind the end, which the loops' length checks allow.
            close = close < 0 ? tag.Length : close;
            string quoted = tag[(at + 1)..close];
            at = close + 1;
            return quoted;
        }
        // Only white space ends a value without quotes, so the slashes of an address stay in it.
        int start = at;
        while (at < tag.Length && !char.IsWhiteSpace(tag[at]))
            at++;
        return tag[start..at];
    }

    /// <summary>The end of the skipped element's closing tag; the end of the page if there is none.</summary>
    static int EndOf(string html, string name, int from)
    {
        // Ignores case, since the name was lowered but the page can contain "</SCRIPT>".
        int close = html.IndexOf($"</{name}", from, StringComparison.OrdinalIgnoreCase);
        int end = close < 0 ? -1 : html.IndexOf('>', close);
        return end < 0 ? html.Length - 1 : end;
    }
}
