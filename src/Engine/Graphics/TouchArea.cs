namespace VEM.Engine;

/// <summary>An invisible rectangle that can be touched.</summary>
public sealed class TouchArea : Graphic
{
    public TouchArea() => CatchesHits = true;

    protected internal override void Paint(Painter painter) { }

    internal override void AddTo(PictureChanges changes, Painter painter) { }
}
