namespace VEM.Core;

public static class TextManager
{
    public static Task<bool> Initialize() => Task.FromResult(true);
}
