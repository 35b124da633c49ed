using System.Globalization;

namespace VEM.Core;

/// <summary>Reads the texts of one language from the built-in resources.</summary>
public abstract class TextServiceBase(string path) : ITextService
{
    TextMaster? master;

    public string GetText(TextType type, string[]? args)
    {
        string text = master?[type] ?? "";
        return args is null or [] ? text : string.Format(CultureInfo.InvariantCulture, text, args);
    }

    public Task<bool> Initialize()
    {
        if (Resources.Load<string>(path) is not { } table)
            return Task.FromResult(false);
        master = new TextMaster(table);
        return Task.FromResult(true);
    }
}

public sealed class TextServiceJP() : TextServiceBase("Script/Common/Text/TextMasterJP");
