namespace VEM.Core;

public interface ITextService
{
    /// <param name="args">What stands for <c>{0}</c>, <c>{1}</c> and so on in the text; without any it stays as it is.</param>
    string GetText(TextType type, string[]? args);

    /// <returns>False when the texts are missing.</returns>
    Task<bool> Initialize();
}
