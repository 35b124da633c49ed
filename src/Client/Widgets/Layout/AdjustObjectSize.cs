namespace VEM.Widgets;

/// <summary>Keeps its object the same size as another one.</summary>
[FromTemplate]
public sealed class AdjustObjectSize : Component
{
    Place baseObject = null!;

    protected override void OnEnable() => Adjust();

    protected override void Update() => Adjust();

    void Adjust() => Place.SizeDelta = baseObject.SizeDelta;
}
