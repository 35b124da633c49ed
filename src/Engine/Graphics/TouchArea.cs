namespace VEM.Engine;

/// <summary>Cannot be seen, but takes touches over its whole rectangle.</summary>
public sealed class TouchArea : Graphic
{
    public TouchArea() => CatchesHits = true;

    protected internal override void Paint(Painter painter) { }
}
