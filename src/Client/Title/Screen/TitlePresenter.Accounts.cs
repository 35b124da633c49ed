namespace VEM.Title;

// Other accounts on this device.
public sealed partial class TitlePresenter
{
    /// <summary>Has the screen's touches until it gives them back.</summary>
    Task OpenDataLinkAttentionPopup() => TestMessage(view);

    /// <summary>Ends when the menu may be used again.</summary>
    Task OpenAccountDelete() => DialogPopup("開発中", "現在、開発中です", TextType.CLOSE);
}
