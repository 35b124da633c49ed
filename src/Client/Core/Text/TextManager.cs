namespace VEM.Core;

/// <summary>The fixed texts, in the client's language.</summary>
public static class TextManager
{
    static ITextService? service;

    /// <returns>False if the texts are missing.</returns>
    public static Task<bool> Initialize()
    {
        service = new TextServiceJP();
        return service.Initialize();
    }

    /// <summary>Returns a text; an empty one before the texts are loaded.</summary>
    public static string GetText(TextType type, string[]? args = null) => service?.GetText(type, args) ?? "";
}
