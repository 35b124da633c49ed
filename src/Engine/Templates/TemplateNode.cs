/*
 * Turns the XML of a template into a tree of nodes that remember their file and line, so that
 * later steps can report an error where it was written. Parse sets up the reader and gives XML
 * errors the same form as other template errors. The recursive Read consumes one element and
 * leaves the reader at its end, from where the caller's loop goes on with the next sibling.
 */
using System.Xml;

namespace VEM.Engine;

/// <summary>One element of a template's text.</summary>
sealed class TemplateNode(string name, string file, int line)
{
    public string Name => name;
    public string File => file;
    public int Line => line;
    public List<KeyValuePair<string, string>> Attributes { get; init; } = [];
    public List<TemplateNode> Children { get; init; } = [];

    /// <summary>
    /// Null means that the attribute is missing, while an empty text is returned as it is. If a key
    /// occurs twice, the first one counts.
    /// </summary>
    public string? this[string attribute]
    {
        get
        {
            foreach (var (key, value) in Attributes)
            {
                if (key == attribute)
                    return value;
            }
            return null;
        }
    }

    public TemplateException Error(string problem) => new(file, line, problem);

    public static TemplateNode Parse(string xml, string file)
    {
        using var reader = XmlReader.Create(
            new StringReader(xml),
            new XmlReaderSettings
            {
                IgnoreComments = true,
                IgnoreWhitespace = true,
                DtdProcessing = DtdProcessing.Prohibit,
            }
        );
        try
        {
            reader.MoveToContent();
            return Read(reader, file);
        }
        catch (XmlException error)
        {
            throw new TemplateException(file, error.LineNumber, error.Message);
        }
    }

    static TemplateNode Read(XmlReader reader, string file)
    {
        var node = new TemplateNode(reader.Name, file, ((IXmlLineInfo)reader).LineNumber);
        // Templates come from distant servers too, and too many levels would end the game.
        if (reader.Depth > 64)
            throw node.Error("The elements are nested too deeply.");
        // This is asked before the attributes are visited, because on an attribute the reader no
        // longer describes the element. An empty element has no end tag, so without the early
        // return the loop below would take its siblings for children.
        bool isEmpty = reader.IsEmptyElement;
        while (reader.MoveToNextAttribute())
            node.Attributes.Add(new(reader.Name, reader.Value));
        if (isEmpty)
            return node;
        // Each nested Read consumes its own end tag, so an end tag seen here is this element's.
        while (reader.Read() && reader.NodeType != XmlNodeType.EndElement)
        {
            if (reader.NodeType == XmlNodeType.Element)
                node.Children.Add(Read(reader, file));
            else if (reader.NodeType is XmlNodeType.Text or XmlNodeType.CDATA)
                throw new TemplateException(file, ((IXmlLineInfo)reader).LineNumber, "Text stands in attributes, not between elements.");
        }
        return node;
    }
}
