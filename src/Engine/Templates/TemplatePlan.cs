/*
 * Prepares an element once, so that many scene objects can be built from it without parsing again.
 * The constructor looks up component types and members, parses their values, turns the placement
 * attributes into a list of actions and does the same for the child elements. Build then replays
 * this: components, parent, placement, values and ids, own size, and finally the children. Unknown
 * names and unreadable values are therefore reported while planning, but ids are only resolved in
 * Build, since their takers are found among the objects above.
 */
using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// Plain names fix the object to one point of its parent. StretchTop, StretchMiddle and
/// StretchBottom span the width, StretchLeft, StretchCenter and StretchRight span the height, and
/// Stretch spans both.
/// </summary>
public enum Anchor
{
    Center,
    Top,
    Bottom,
    Left,
    Right,
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
    Stretch,
    StretchTop,
    StretchMiddle,
    StretchBottom,
    StretchLeft,
    StretchCenter,
    StretchRight,
}

/// <summary>A prepared element: its values have been parsed and its members found, so that creating instances is fast.</summary>
sealed class TemplatePlan
{
    /// <summary>
    /// These belong to the object, not to its component. A placement attribute missing here would
    /// be looked up as a member of the component, and a group would reject it.
    /// </summary>
    static readonly HashSet<string> placeAttributes =
    [
        "id",
        "name",
        "layer",
        "tag",
        "active",
        "size",
        "at",
        "anchor",
        "anchorMin",
        "anchorMax",
        "pivot",
        "margin",
        "scale",
        "turn",
        "z",
    ];

    readonly TemplateNode node;
    readonly List<Part> parts = [];
    readonly List<TemplatePlan> children = [];
    /// <summary>
    /// Applied in this order for every instance, so a later action overrides what an earlier one
    /// has set.
    /// </summary>
    readonly List<Action<Place>> places = [];
    readonly bool active;
    /// <summary>
    /// If false, content that knows its own size may determine it in Build.
    /// </summary>
    readonly bool hasSize;
    readonly string name;
    readonly string layer;
    readonly string tag;

    /// <summary>One component of the element's object.</summary>
    sealed record Part(Type Type, TemplateNode Node, List<(TemplateMember Member, object? Value)> Values);

    public TemplatePlan(TemplateNode node)
    {
        this.node = node;
        // The element's own component comes first, so it has index 0 in Build. A group has none.
        if (node.Name != "Group")
            parts.Add(PlanPart(node, node.Name, isElement: true));
        foreach (TemplateNode child in node.Children)
        {
            // Such a child is no object of its own but a further component of this one: With.Label
            // adds a Label.
            if (child.Name.StartsWith("With."))
                parts.Add(PlanPart(child, child.Name["With.".Length..], isElement: false));
            else
                children.Add(new TemplatePlan(child));
        }
        // Only the exact text "false" makes the object inactive.
        active = node["active"] != "false";
        name = node["name"] ?? node["id"] ?? node.Name;
        layer = node["layer"] ?? SceneObject.NoLayer;
        tag = node["tag"] ?? "";
        hasSize = PlanPlace();
        // Other elements have their attributes checked by PlanPart, but a group has no component
        // to check them against. If nothing is found, Find returns a pair whose key is null, which
        // the pattern rejects.
        if (node.Name == "Group" && node.Attributes.Find(each => !placeAttributes.Contains(each.Key)) is { Key: { } unknown })
            throw node.Error($"A group has no {unknown}.");
    }

    static Part PlanPart(TemplateNode node, string typeName, bool isElement)
    {
        Type type = ComponentTypes.Find(typeName) ?? throw node.Error($"There is no component {typeName}.");
        var values = new List<(TemplateMember, object?)>();
        foreach (var (key, text) in node.Attributes)
        {
            // On a With element only the id is special. Its other attributes, even a name or a
            // size, are members of the component.
            if (isElement ? placeAttributes.Contains(key) : key == "id")
                continue;
            TemplateMember member = ComponentTypes.Member(type, key) ?? throw node.Error($"{typeName} has no {key}.");
            try
            {
                values.Add((member, TemplateValues.Read(member.Type, text)));
            }
            catch (Exception error) when (error is FormatException or ArgumentException or OverflowException)
            {
                // The parsers know neither attribute nor position, so both are added here.
                throw node.Error($"{key}=\"{text}\": {error.Message}");
            }
        }
        return new Part(type, node, values);
    }

    /// <returns>Whether the element specifies its size.</returns>
    bool PlanPlace()
    {
        bool sized = false;
        Vector2 min = new(0.5f);
        Vector2 max = new(0.5f);
        if (node["anchor"] is { } anchorName)
        {
            if (!Enum.TryParse(anchorName, out Anchor anchor))
                throw node.Error($"There is no anchor {anchorName}.");
            (min, max, Vector2 pivot) = Read(anchor);
            Vector2 from = min;
            Vector2 to = max;
            places.Add(place =>
            {
                place.AnchorMin = from;
                place.AnchorMax = to;
                place.Pivot = pivot;
            });
            // The size is only settled if both directions are stretched. StretchTop has the
            // anchors (0, 1) and (1, 1), so SizeDelta becomes (0, 100), and the content may still
            // determine its own size.
            if (min != max)
            {
                sized = min.X != max.X && min.Y != max.Y;
                places.Add(place => place.SizeDelta = new Vector2(from.X != to.X ? 0 : 100, from.Y != to.Y ? 0 : 100));
            }
        }
        // These follow the named anchor, so that they can replace single parts of it.
        Plan("anchorMin", text => Fixed(TemplateValues.Vector(text), static (place, min) => place.AnchorMin = min));
        Plan("anchorMax", text => Fixed(TemplateValues.Vector(text), static (place, max) => place.AnchorMax = max));
        Plan("pivot", text => Fixed(TemplateValues.Vector(text), static (place, pivot) => place.Pivot = pivot));
        // The length of a stretched direction comes from the parent.
        Vector2 free = new(min.X == max.X ? 1 : 0, min.Y == max.Y ? 1 : 0);
        // With StretchTop, free is (0, 1), so "300 40" becomes (0, 40). The operator must be |=,
        // because || would skip the call, and with it the action, once sized is true.
        sized |= Plan("size", text => Fixed(TemplateValues.Vector(text) * free, static (place, size) => place.SizeDelta = size));
        Plan("at", text => Fixed(TemplateValues.Vector(text), static (place, at) => place.AnchoredPosition = at));
        sized |= Plan("margin", text => PlanMargin(TemplateValues.Numbers(text), min, max));
        Plan("scale", text => Fixed(TemplateValues.Vector(text), static (place, scale) => place.LocalScale = new Vector3(scale, 1)));
        Plan("turn", text => Fixed(TemplateValues.Number(text), static (place, turn) => place.Rotation = turn));
        Plan("z", text => Fixed(TemplateValues.Number(text), static (place, z) => place.Z = z));
        return sized;
    }

    /// <summary>
    /// The value is parsed before the action is made, so instances only assign it.
    /// </summary>
    static Action<Place> Fixed<T>(T value, Action<Place, T> apply) => place => apply(place, value);

    /// <summary>
    /// Returns false if the attribute is missing. The text is parsed right here, so a bad value
    /// fails while planning and not in Build.
    /// </summary>
    bool Plan(string attribute, Func<string, Action<Place>> plan)
    {
        if (node[attribute] is not { } text)
            return false;
        try
        {
            places.Add(plan(text));
            return true;
        }
        catch (FormatException error)
        {
            throw node.Error($"{attribute}=\"{text}\": {error.Message}");
        }
    }

    /// <summary>The distances from the stretched edges: left, top, right and bottom, or one value for all.</summary>
    static Action<Place> PlanMargin(float[] edges, Vector2 min, Vector2 max)
    {
        if (edges.Length == 1)
            edges = [edges[0], edges[0], edges[0], edges[0]];
        if (edges.Length != 4)
            throw new FormatException("A margin has one or four numbers.");
        // The current offsets are read first, so that a direction that isn't stretched keeps what
        // earlier actions gave it. If both are stretched, "10 20 30 40" gives OffsetMin (10, 40)
        // and OffsetMax (-30, -20): right and top are negated because they lead inwards from the
        // upper corner.
        return place =>
        {
            Vector2 low = place.OffsetMin;
            Vector2 high = place.OffsetMax;
            if (min.X != max.X)
                (low.X, high.X) = (edges[0], -edges[2]);
            if (min.Y != max.Y)
                (low.Y, high.Y) = (edges[3], -edges[1]);
            place.OffsetMin = low;
            place.OffsetMax = high;
        };
    }

    /// <summary>
    /// Coordinates run from 0 at the left and bottom to 1 at the right and top. A stretched
    /// direction spans 0 to 1, but the pivot keeps the named side: StretchLeft gives (0, 0), (0, 1)
    /// and the pivot (0, 0.5).
    /// </summary>
    static (Vector2 Min, Vector2 Max, Vector2 Pivot) Read(Anchor anchor)
    {
        float x = anchor switch
        {
            Anchor.Left or Anchor.TopLeft or Anchor.BottomLeft or Anchor.StretchLeft => 0,
            Anchor.Right or Anchor.TopRight or Anchor.BottomRight or Anchor.StretchRight => 1,
            _ => 0.5f,
        };
        float y = anchor switch
        {
            Anchor.Bottom or Anchor.BottomLeft or Anchor.BottomRight or Anchor.StretchBottom => 0,
            Anchor.Top or Anchor.TopLeft or Anchor.TopRight or Anchor.StretchTop => 1,
            _ => 0.5f,
        };
        bool wide = anchor is Anchor.Stretch or Anchor.StretchTop or Anchor.StretchMiddle or Anchor.StretchBottom;
        bool high = anchor is Anchor.Stretch or Anchor.StretchLeft or Anchor.StretchCenter or Anchor.StretchRight;
        return (new Vector2(wide ? 0 : x, high ? 0 : y), new Vector2(wide ? 1 : x, high ? 1 : y), new Vector2(x, y));
    }

    // Instances --------------------------------------------------------------------------------------------------------

    public SceneObject Build(SceneObject? parent)
    {
        var scene = new SceneObject(name)
        {
            Source = $"{node.File}:{node.Line}",
            ActiveSelf = active,
            Layer = layer,
            Tag = tag,
        };
        // All components are added before any value is set, so that their indexes match those of
        // the parts and an id can find every component of the object.
        foreach (Part part in parts)
            scene.Add((Component)Activator.CreateInstance(part.Type)!);
        // The parent must be set before ids are bound, because Bind climbs through it.
        if (parent is not null)
            scene.SetParent(parent);
        foreach (Action<Place> apply in places)
            apply(scene.Place);
        for (int i = 0; i < parts.Count; i++)
        {
            Component component = scene.Components[i];
            // The plan keeps the parsed array for further instances, so each one gets its own
            // copy.
            foreach (var (member, value) in parts[i].Values)
                member.Set(component, value is Array shared ? shared.Clone() : value);
            // The id of the first component is offered to the objects above, that of a later one
            // to the components of its own object first.
            if (parts[i].Node["id"] is { } id)
                Bind(id, scene, component, i > 0);
        }
        if (node.Name == "Group" && node["id"] is { } own)
            Bind(own, scene, null, fromOwn: false);
        // This waits for the values, because the size can depend on them, as a label's does on its
        // text and font size.
        if (!hasSize && scene.Get<IOwnSize>() is { } content)
            content.TakeOwnSize();
        // Children come last, so that the components that may take their ids already exist and
        // have their values.
        foreach (TemplatePlan child in children)
            child.Build(scene);
        return scene;
    }

    /// <summary>Passes the element to the nearest component above that has a member with the name of its id.</summary>
    void Bind(string id, SceneObject scene, Component? component, bool fromOwn)
    {
        for (SceneObject? each = fromOwn ? scene : scene.Parent; each is not null; each = each.Parent)
        {
            foreach (Component taker in each.Components)
            {
                // A member of that name which doesn't take parts is passed over, and the search
                // goes on.
                if (taker == component || ComponentTypes.Member(taker.GetType(), id) is not { TakesParts: true } member)
                    continue;
                // The nearest taker decides: if the element doesn't suit it, building fails
                // instead of trying components further up.
                object part = member.PartOf(scene, component) ?? throw node.Error($"{id} should be a {member.Type.Name}.");
                member.Fill(taker, part);
                return;
            }
        }
        // An id without a taker is no failure. Without a listener it has no effect.
        Unbound?.Invoke(node.Error($"Nothing above takes the id {id}."));
    }

    /// <summary>Called for ids that no component uses. The check of all templates listens to it.</summary>
    internal static Action<TemplateException>? Unbound { get; set; }
}
