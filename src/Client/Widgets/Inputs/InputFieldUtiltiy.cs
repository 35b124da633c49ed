namespace VEM.Widgets;

/// <summary>Cleans text that players have typed, before it is shown and sent.</summary>
public static class InputFieldUtiltiy
{
    const string restrictedCharacters = "\\";

    /// <summary>Removes the characters that the server doesn't accept: backslashes and most emoji.</summary>
    public static string ChangeInputValue(string text) =>
        string.Concat(text.Where(character => !restrictedCharacters.Contains(character) && !char.IsSurrogate(character)));

    public static bool ProhibitedCharacter(string text) => text.AsSpan().ContainsAny(restrictedCharacters);
}
