namespace VEM.Server;

/// <summary>A term at a certain strength: the protocol's values, numbered from 1, and its text.</summary>
public sealed class TermValues(int[] numbers, string text)
{
    public const int Slots = 5;

    public static TermValues Nothing { get; } = new(new int[Slots + 1], "");

    public string Text => text;

    public int this[int slot] => numbers[slot];
}
