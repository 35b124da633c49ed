namespace VEM.Core;

/// <summary>Decides what the rules leave open: who speaks, which picture is shown.</summary>
public static class Chance
{
    /// <summary>The source of random numbers. A test replaces it, so that each of its runs meets the same things.</summary>
    public static Random Random { get; set; } = Random.Shared;
}
