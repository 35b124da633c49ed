namespace VEM.Core;

/// <summary>The fixed texts, in the language that the client speaks.</summary>
public static class TextManager
{
    static ITextService? service;

    /// <returns>False when the texts are missing.</returns>
    public static Task<bool> Initialize()
    {
        service = new TextServiceJP();
        return service.Initialize();
    }

    /// <summary>A text; empty before the texts are loaded.</summary>
    public static string GetText(TextType type, string[]? args = null) => service?.GetText(type, args) ?? "";
}
