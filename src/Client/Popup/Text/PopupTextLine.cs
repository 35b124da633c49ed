namespace VEM.Popup;

/// <summary>One of the short texts that a popup shows one after the other.</summary>
/// <param name="Time">The seconds for which the text is shown.</param>
sealed record PopupTextLine(string Text, string Attention, float Time)
{
    /// <summary>The window's height, by the number of lines.</summary>
    public PopupSimpleSize Size =>
        Text.Split('\n').Length switch
        {
            1 => PopupSimpleSize.S,
            2 => PopupSimpleSize.M,
            _ => PopupSimpleSize.L,
        };
}
