using System.Numerics;
using R3;

namespace VEM.Engine;

/// <summary>
/// Sets a value between a minimum and a maximum with a handle that moves along the object's width. The optional fill ends at the handle.
/// </summary>
public class Slider : Component, IPointerDown, IPointerUp, IDrag
{
    readonly Subject<float> onChange = new();
    float value;
    float min;
    float max = 1;

    [FromTemplate(Optional = true)]
    public SceneObject? Knob { get; set; }

    [FromTemplate(Optional = true)]
    public SceneObject? Fill { get; set; }

    public float Min
    {
        get => min;
        set
        {
            min = value;
            Value = this.value;
        }
    }

    public float Max
    {
        get => max;
        set
        {
            max = value;
            Value = this.value;
        }
    }

    public bool WholeNumbers { get; set; }
    public bool Interactable { get; set; } = true;

    /// <summary>Emits the value when it has changed.</summary>
    public Observable<float> OnChange => onChange;

    public float Value
    {
        get => value;
        set
        {
            float wanted = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Math.Min(min, max), Math.Max(min, max));
            bool changed = wanted != this.value;
            this.value = wanted;
            Show();
            if (changed)
                onChange.OnNext(wanted);
        }
    }

    float Part => max > min ? (value - min) / (max - min) : 0;

    protected internal override void OnEnable() => Show();

    void Show()
    {
        if (Knob is not null)
            (Knob.Place.AnchorMin, Knob.Place.AnchorMax) = (new Vector2(Part, 0.5f), new Vector2(Part, 0.5f));
        if (Fill?.Get<Image>() is { Fill: not FillMode.None } image)
            image.FillAmount = Part;
        else if (Fill is not null)
            Fill.Place.AnchorMax = new Vector2(Part, Fill.Place.AnchorMax.Y);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Follow(pointer);

    void IDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    public virtual void OnPointerUp(PointerEvent pointer) { }

    void Follow(PointerEvent pointer)
    {
        if (!Interactable)
            return;
        Box own = Place.Rect;
        float part = Math.Clamp((Place.ToLocal(pointer.Position).X - own.Left) / Math.Max(1, own.Width), 0, 1);
        Value = min + (max - min) * part;
    }
}
