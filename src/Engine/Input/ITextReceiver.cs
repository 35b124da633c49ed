namespace VEM.Engine;

/// <summary>A field that takes typed text while it has the focus.</summary>
public interface ITextReceiver
{
    void Type(string text);
    void Key(EditKey key);
    void LoseFocus();
}

public enum EditKey
{
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
}
