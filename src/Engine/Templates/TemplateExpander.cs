using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>Inserts the templates, styles and parameters that an element uses. The result is a tree of simple elements.</summary>
sealed partial class TemplateExpander(Func<string, TemplateNode?> find, bool withSamples)
{
    public const string StylesFile = "Kit/Styles";
    static readonly Dictionary<string, string> nothing = [];

    [GeneratedRegex(@"\{([a-zA-Z]\w*)(?::([^{}]*))?\}")]
    private static partial Regex Parameter();

    const string SlotName = "Slot";

    public TemplateNode Expand(TemplateNode root) => Expand(root, nothing, [], [], 0).Single();

    List<TemplateNode> Expand(
        TemplateNode node,
        Dictionary<string, string> values,
        HashSet<string> used,
        List<TemplateNode> slot,
        int depth
    )
    {
        if (depth > 64)
            throw node.Error("The templates use one another in a circle.");
        if (node.Name == SlotName)
        {
            used.Add(SlotName);
            return slot;
        }
        int copies = Copies(node, Fill);
        List<KeyValuePair<string, string>> attributes = Attributes(node, Fill);
        List<TemplateNode> children = [.. node.Children.SelectMany(child => Expand(child, values, used, slot, depth + 1))];
        var result = new List<TemplateNode>();
        for (int i = 0; i < copies; i++)
        {
            var own = new TemplateNode(node.Name, node.File, node.Line) { Attributes = attributes, Children = children };
            result.Add(node.Name == "Use" ? Use(own, depth) : own);
        }
        return result;

        string Fill(string text) => text.Contains('{') ? Parameter().Replace(text, match => Value(match, values, used)) : text;
    }

    TemplateNode Use(TemplateNode node, int depth)
    {
        string path = node["template"] ?? throw node.Error("Use needs the name of a template.");
        TemplateNode source = find(path) ?? throw node.Error($"There is no template {path}.");
        Dictionary<string, string> values = node.Attributes.Where(each => each.Key != "template").ToDictionary();
        var used = new HashSet<string>();
        TemplateNode root = Expand(source, values, used, node.Children, depth + 1).Single();
        if (node.Children.Count > 0 && !used.Contains(SlotName))
            throw node.Error($"{path} has no Slot for these children.");
        // Attributes that the template doesn't use as parameters are applied to its root element.
        var attributes = new List<KeyValuePair<string, string>>(root.Attributes);
        foreach (var (key, value) in values)
        {
            if (used.Contains(key))
                continue;
            attributes.RemoveAll(each => each.Key == key);
            attributes.Add(new(key, value));
        }
        return new TemplateNode(root.Name, root.File, root.Line) { Attributes = attributes, Children = root.Children };
    }

    /// <summary>Returns how often the element exists.</summary>
    int Copies(TemplateNode node, Func<string, string> fill)
    {
        // All three are filled first, because a parameter that only one of them names counts as used.
        string? condition = Filled("if");
        string? sample = Filled("sample");
        string? count = Filled("sample.count");
        if (condition is not null && !IsWanted(condition))
            return 0;
        if (!withSamples)
            return string.IsNullOrEmpty(sample) ? 1 : 0;
        return string.IsNullOrEmpty(count) ? 1 : int.Parse(count);

        string? Filled(string key) => node[key] is { } text ? fill(text) : null;
    }

    List<KeyValuePair<string, string>> Attributes(TemplateNode node, Func<string, string> fill)
    {
        var attributes = new List<KeyValuePair<string, string>>();
        foreach (var (key, text) in node.Attributes)
        {
            if (key is "if" or "sample" or "sample.count" or "style")
                continue;
            string value = fill(text);
            // If a parameter has no value, its attribute is left out, so that the style or the component determines the value.
            bool isUnset = value.Length == 0 && text.Length > 0;
            bool isSample = key.StartsWith("sample.");
            if (!isUnset && (withSamples || !isSample))
                Set(attributes, isSample ? key["sample.".Length..] : key, value);
        }
        if (node["style"] is { } style)
            AddStyle(node, fill(style), attributes);
        return attributes;
    }

    /// <summary>
    /// Returns whether an element that depends on a parameter exists. It does if the parameter has a value or, with an exclamation mark
    /// before it, if it has none.
    /// </summary>
    static bool IsWanted(string value) => value.StartsWith('!') ? value.Length == 1 : value.Length > 0;

    static void Set(List<KeyValuePair<string, string>> attributes, string key, string value)
    {
        attributes.RemoveAll(each => each.Key == key);
        attributes.Add(new(key, value));
    }

    void AddStyle(TemplateNode node, string name, List<KeyValuePair<string, string>> attributes)
    {
        TemplateNode? style = find(StylesFile)?.Children.Find(each => each.Name == name);
        if (style is null)
            throw node.Error($"{StylesFile} has no style {name}.");
        foreach (var (key, value) in style.Attributes)
        {
            if (!attributes.Exists(each => each.Key == key))
                attributes.Insert(0, new(key, value));
        }
    }

    static string Value(Match match, Dictionary<string, string> values, HashSet<string> used)
    {
        string name = match.Groups[1].Value;
        used.Add(name);
        return values.TryGetValue(name, out string? value) ? value : match.Groups[2].Value;
    }
}
