namespace VEM.Widgets;

/// <summary>The character who receives the player on a screen.</summary>
/// <param name="Greeting">What her balloon says while there is nothing to explain.</param>
public sealed record Guide(int CharaId, string Name, string Greeting)
{
    /// <summary>The voices, counted from 1, that a tap chooses among.</summary>
    public IReadOnlyList<int> TapVoices { get; init; } = [1, 2, 3];

    /// <summary>The words of her voices, from the first on. A voice that has none leaves the balloon as it is.</summary>
    public IReadOnlyList<string> Words { get; init; } = [];

    public string VoiceName(int number) => $"vo_e{CharaId}_{number:0000}";
}
