namespace VEM.Engine;

/// <summary>A field that receives typed text while it has the focus.</summary>
public interface ITextReceiver
{
    bool IsComposing { get; }

    /// <summary>Shows the text that the input method is composing. It isn't part of the field's text yet.</summary>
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

    /// <summary>Leads to the next field.</summary>
    Next,
    Previous,

    /// <summary>Selects the whole text.</summary>
    All,
}
