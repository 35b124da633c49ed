namespace VEM.Popup;

/// <summary>The layers of popups. Higher layers cover lower ones.</summary>
public enum PopupLayer
{
    /// <summary>Ordinary popups and dialogs.</summary>
    First = 0,

    /// <summary>Errors, notices that close by themselves, and popups that cover other popups.</summary>
    Second = 1,

    /// <summary>The popup with recommended products.</summary>
    Third = 2,
    MAX = 3,
}
