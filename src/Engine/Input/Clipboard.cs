namespace VEM.Engine;

/// <summary>The way to the system's clipboard. Without a window only listeners hear of it.</summary>
public sealed class Clipboard
{
    public event Action<string>? Copied;

    public void Copy(string text) => Copied?.Invoke(text);
}
