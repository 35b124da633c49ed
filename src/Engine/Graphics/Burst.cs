namespace VEM.Engine;

/// <summary>The most common emitter: small pictures that fly apart, slow down and shrink.</summary>
public sealed class Burst : Emitter
{
    static readonly Curve shrinks = Curve.Parse("0:1 1:0:InQuad");

    public Burst()
    {
        Count = 12;
        Spin = 90;
        Ease = Ease.OutCubic;
        Grow = shrinks;
    }
}
