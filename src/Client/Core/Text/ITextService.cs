namespace VEM.Core;

public interface ITextService
{
    /// <param name="args">The values for <c>{0}</c>, <c>{1}</c> and so on in the text. Without any, the text is returned unchanged.</param>
    string GetText(TextType type, string[]? args);

    /// <returns>False if the texts are missing.</returns>
    Task<bool> Initialize();
}
