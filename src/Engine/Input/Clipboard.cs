namespace VEM.Engine;

/// <summary>Access to the system's clipboard. Without a window, only event handlers get the text.</summary>
public sealed class Clipboard
{
    public event Action<string>? Copied;

    public void Copy(string text) => Copied?.Invoke(text);
}
