namespace VEM.Popup;

/// <summary>The button ids of dialogs, and of popups that are built like them.</summary>
public static class DialogButton
{
    /// <summary>The cross in the corner.</summary>
    public const int Close = 0;

    /// <summary>The first labelled button, or the only one.</summary>
    public const int No = 1;
    public const int Yes = 2;
}
