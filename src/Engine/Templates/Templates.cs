using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>Templates by path. Where their texts come from is set once, by the program.</summary>
public static partial class Templates
{
    static readonly Dictionary<string, Template?> known = [];
    static readonly Dictionary<string, TemplateNode?> nodes = [];

    /// <summary>Gives the text of a template, or null where there is none.</summary>
    public static Func<string, string?> Source { get; set; } = _ => null;

    /// <summary>Whether the values and elements that templates hold for pictures of them are built.</summary>
    public static bool WithSamples { get; set; }

    /// <summary>Attributes that name assets, also as a parameter's default; lists have spaces between them.</summary>
    [GeneratedRegex("(?<Name>[\\w.]+)=\"(\\{\\w+:)?(?<Key>Assets/[^\"{}]+?)(\\s+(?<Key>Assets/[^\"{}]+?))*\\}?\"")]
    private static partial Regex AssetKeys();

    public static Template? Get(string path)
    {
        if (!known.TryGetValue(path, out Template? template))
            known[path] = template = Node(path) is { } node ? Make(path, node) : null;
        return template;
    }

    /// <summary>Makes a template of a text that came from elsewhere, such as a download, and keeps it under its path.</summary>
    public static Template Read(string path, string xml)
    {
        TemplateNode node = TemplateNode.Parse(xml, path);
        nodes[path] = node;
        return known[path] = Make(path, node);
    }

    /// <summary>
    /// The downloaded assets that a template's text names, but for its samples; they must be there before it is built.
    /// </summary>
    public static IEnumerable<string> AssetsIn(string xml) =>
        AssetKeys()
            .Matches(xml)
            .Where(match => WithSamples || !match.Groups["Name"].Value.StartsWith("sample."))
            .SelectMany(match => match.Groups["Key"].Captures)
            .Select(key => key.Value)
            .Distinct();

    /// <summary>Lets go of a template that came from elsewhere.</summary>
    public static void Forget(Template template)
    {
        if (known.GetValueOrDefault(template.Path) != template)
            return;
        known.Remove(template.Path);
        nodes.Remove(template.Path);
    }

    public static void Forget()
    {
        known.Clear();
        nodes.Clear();
    }

    internal static TemplateNode? Style(string name) => Node(TemplateExpander.StylesFile)?.Children.Find(each => each.Name == name);

    static Template Make(string path, TemplateNode node) => new(path, new TemplateExpander(Node, WithSamples).Expand(node));

    static TemplateNode? Node(string path)
    {
        if (!nodes.TryGetValue(path, out TemplateNode? node))
            nodes[path] = node = Source(path) is { } xml ? TemplateNode.Parse(xml, path) : null;
        return node;
    }
}
