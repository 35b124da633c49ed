namespace VEM.Widgets;

/// <summary>Keeps its object as large as another.</summary>
public sealed class AdjustObjectSize : Component
{
    [FromTemplate]
    Place baseObject = null!;

    protected override void OnEnable() => Adjust();

    protected override void Update() => Adjust();

    void Adjust() => Place.SizeDelta = baseObject.SizeDelta;
}
