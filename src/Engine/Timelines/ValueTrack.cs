using System.Numerics;
using System.Reflection;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Animates any property that an attribute can set: <c>&lt;With.ValueTrack of="color" keys="0:#fff 0.2:#f44"/&gt;</c>. Numbers, colours and
/// pairs (<c>3,4</c>) are interpolated. All others, such as pictures and switches, change at each key.
/// </summary>
public sealed class ValueTrack : TrackBase, ITemplateLink
{
    IValue? value;

    /// <summary>The property, of the object's first component that has it. <c>Label.color</c> also specifies the component.</summary>
    [FromTemplate]
    public string Of { get; set; } = null!;

    [FromTemplate]
    public Keys Keys { get; set; } = null!;

    internal override float Length => Keys.Length;

    IValue Value => value ??= Find();

    void ITemplateLink.Link() => _ = Value;

    private protected override void Remember() => Value.Remember();

    private protected override void Move(float time) => Value.Move(time);

    private protected override void Restore() => Value.Restore();

    IValue Find()
    {
        string[] path = Of.Split('.');
        Type? wanted = path.Length > 1 ? ComponentTypes.Find(path[0]) : typeof(Component);
        foreach (Component component in Target.Components)
        {
            if (component is ClipPart || wanted?.IsInstanceOfType(component) != true)
                continue;
            if (ComponentTypes.Member(component.GetType(), path[^1])?.Property is not { CanRead: true } property)
                continue;
            return (IValue)
                typeof(TypedValue<>)
                    .MakeGenericType(property.PropertyType)
                    .GetConstructors()[0]
                    .Invoke(BindingFlags.DoNotWrapExceptions, null, [component, property, Keys], null);
        }
        throw new FormatException($"Nothing on {Target.Name} has a property {Of}.");
    }

    interface IValue
    {
        void Remember();
        void Move(float time);
        void Restore();
    }

    /// <summary>Has the type of the property, so that values are not boxed.</summary>
    sealed class TypedValue<T>(Component owner, PropertyInfo property, Keys keys) : IValue
    {
        readonly Func<T> get = property.GetMethod!.CreateDelegate<Func<T>>(owner);
        readonly Action<T> set = property.SetMethod!.CreateDelegate<Action<T>>(owner);
        readonly Func<T, T, float, T>? mix = mixes.OfType<Func<T, T, float, T>>().FirstOrDefault();
        readonly T[] values = keys.Values<T>();
        T rest = default!;

        public void Remember() => rest = get();

        public void Move(float time)
        {
            (int from, int to, float part) = keys.Around(time);
            set(mix is null ? values[from] : mix(values[from], values[to], part));
        }

        public void Restore() => set(rest);
    }

    static readonly Delegate[] mixes =
    [
        (float from, float to, float part) => float.Lerp(from, to, part),
        (int from, int to, float part) => (int)Math.Round(double.Lerp(from, to, part)),
        (Vector2 from, Vector2 to, float part) => Vector2.Lerp(from, to, part),
        (SKColor from, SKColor to, float part) => Painter.Mix(from, to, part),
    ];
}
