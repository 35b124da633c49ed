using System.Numerics;
using Curve = VEM.Engine.Curve;

namespace VEM.ContentBuilding.Entrances;

/// <summary>One bone of a staging, and the slot on it where it shows a picture. Its keys are written like a template's tracks.</summary>
sealed class Prop(XElement element, Prop? parent, string name)
{
    /// <summary>Skeletons support only a few easing curves, so each curve is sampled this often per second.</summary>
    const float Rate = 60;

    /// <summary>A sample is left out if it is this close to the line between its neighbours.</summary>
    const float Straight = 0.0005f;

    public string Name => name;
    public string[] Pictures => element.Words("picture");
    public string? Skin => (string?)element.Attribute("skin") ?? parent?.Skin;
    public BoneRow Bone => new(name, parent?.Name ?? "root", 0, 0, null, null, null);
    public SlotRow Slot => new(name, name, Pictures[0], (string?)element.Attribute("blend"));

    float Delay => ((float?)element.Attribute("delay") ?? 0) + (parent?.Delay ?? 0);

    /// <summary>From back to front, parents first.</summary>
    public static IEnumerable<Prop> Below(XElement element, Prop? parent = null) =>
        element
            .Elements("Prop")
            .SelectMany(
                (child, index) =>
                {
                    var prop = new Prop(child, parent, (string?)child.Attribute("slot") ?? $"{parent?.Name}/{index}");
                    return Below(child, prop).Prepend(prop);
                }
            );

    public bool PlaysIn(string animation) =>
        (element.Attribute("in") is null || element.Words("in").Contains(animation)) && parent?.PlaysIn(animation) != false;

    public BoneKeys Moves(float length)
    {
        var (x, y, turn) = (Value("x", usual: 0), Value("y", usual: 0), Value("turn", usual: 0));
        var (scale, width, height) = (Value("scale", usual: 1), Value("width", usual: 1), Value("height", usual: 1));
        PointKey[] Points(Func<float, Vector2> at) =>
            [.. Sample(length, at).Select(key => new PointKey(key.Time, key.Value.X, key.Value.Y))];
        return new BoneKeys
        {
            Translate = Points(time => new(x(time), y(time))),
            Scale = Points(time => scale(time) * new Vector2(width(time), height(time))),
            Rotate = [.. Sample(length, time => new(turn(time))).Select(key => new ValueKey(key.Time, key.Value.X))],
        };
    }

    public SlotKeys Shines(string animation, float length)
    {
        string color = ((string?)element.Attribute("color") ?? "#ffffff")[1..];
        Func<float, float> alpha = PlaysIn(animation) ? Alpha() : _ => 0;
        return new SlotKeys
        {
            Color =
            [
                .. Sample(length, time => new(alpha(time)))
                    .Select(key => new ColorKey(key.Time, $"{color}{(int)(Math.Clamp(key.Value.X, 0, 1) * 255):x2}")),
            ],
        };
    }

    Func<float, float> Alpha()
    {
        var (own, above) = (Value("alpha", usual: 1), parent?.Alpha());
        return time => own(time) * (above?.Invoke(time) ?? 1);
    }

    Func<float, float> Value(string attribute, float usual)
    {
        if ((string?)element.Attribute(attribute) is not { } keys)
            return _ => usual;
        (Curve curve, float delay) = (Curve.Parse(keys.Contains(':') ? keys : $"0:{keys}"), Delay);
        return time => curve.At(time - delay);
    }

    static IEnumerable<(float Time, Vector2 Value)> Sample(float length, Func<float, Vector2> at) =>
        from step in Enumerable.Range(0, (int)MathF.Ceiling(length * Rate) + 1)
        let time = step / Rate
        let bend = Vector2.Distance(at(time), (at(time - 1 / Rate) + at(time + 1 / Rate)) / 2)
        where step == 0 || time >= length || bend > Straight
        select (MathF.Round(time, 3), Vector2.Round(at(time) * 1000) / 1000);
}
