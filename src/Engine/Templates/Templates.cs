using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>Finds templates by path. The program sets the source of their texts once.</summary>
public static partial class Templates
{
    static readonly Dictionary<string, Template?> known = [];
    static readonly Dictionary<string, TemplateNode?> nodes = [];

    /// <summary>Returns the text of a template; null if it doesn't exist.</summary>
    public static Func<string, string?> Source { get; set; } = _ => null;

    /// <summary>Whether templates are built with their sample values and elements, for previews.</summary>
    public static bool WithSamples { get; set; }

    /// <summary>Attributes that refer to assets, also in a parameter's default. Lists are separated by spaces.</summary>
    [GeneratedRegex("(?<Name>[\\w.]+)=\"(\\{\\w+:)?(?<Key>Assets/[^\"{}]+?)(\\s+(?<Key>Assets/[^\"{}]+?))*\\}?\"")]
    private static partial Regex AssetKeys();

    public static Template? Get(string path)
    {
        if (!known.TryGetValue(path, out Template? template))
            known[path] = template = Node(path) is { } node ? Make(path, node) : null;
        return template;
    }

    /// <summary>Creates a template from a text with another source, such as a download, and stores it under its path.</summary>
    public static Template Read(string path, string xml)
    {
        TemplateNode node = TemplateNode.Parse(xml, path);
        nodes[path] = node;
        return known[path] = Make(path, node);
    }

    /// <summary>
    /// The downloaded assets that a template's text refers to, except for its samples. They must be loaded before it is built.
    /// </summary>
    public static IEnumerable<string> AssetsIn(string xml) =>
        AssetKeys()
            .Matches(xml)
            .Where(match => WithSamples || !match.Groups["Name"].Value.StartsWith("sample."))
            .SelectMany(match => match.Groups["Key"].Captures)
            .Select(key => key.Value)
            .Distinct();

    /// <summary>Removes a template that was created from another source.</summary>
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
