namespace VEM.Server;

/// <summary>The experience that levels need: from level n to the next, <c>Base + Step × n + Square × n²</c>.</summary>
public sealed record ExpCurve(int Base, int Step, int Square)
{
    public int Width(int level) => Base + Step * level + Square * level * level;

    /// <summary>The total experience from level 1 to the start of this level.</summary>
    public int Start(int level) => Enumerable.Range(1, level - 1).Sum(Width);
}
