namespace VEM.Widgets;

/// <summary>The character who greets the player on a screen.</summary>
/// <param name="Greeting">The text in the character's balloon until she says something else.</param>
public sealed record Guide(int CharaId, string Name, string Greeting)
{
    /// <summary>The numbers of the voices for taps, counted from 1. Each tap plays one of them at random.</summary>
    public IReadOnlyList<int> TapVoices { get; init; } = [1, 2, 3];

    /// <summary>The texts of the voices, in order. For a voice without a text the balloon doesn't change.</summary>
    public IReadOnlyList<string> Words { get; init; } = [];

    public string VoiceName(int number) => $"vo_e{CharaId}_{number:0000}";
}
