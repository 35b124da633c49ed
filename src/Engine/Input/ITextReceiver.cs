namespace VEM.Engine;

/// <summary>A field that takes typed text while it has the focus.</summary>
public interface ITextReceiver
{
    bool IsComposing { get; }

    /// <summary>Shows what the system's input method is putting together; it is no part of the text until it is typed.</summary>
    void Compose(string draft);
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

    /// <summary>Selects the whole text.</summary>
    All,
}
