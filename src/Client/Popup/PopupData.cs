namespace VEM.Popup;

/// <summary>The player's answer to a popup.</summary>
public interface IPopupData
{
    /// <summary>The index of the popup's slot, by which later calls refer to it.</summary>
    int Idx { get; }

    /// <summary>The id of the pressed button; -1 if the popup was closed by a touch beside it, by the back key, or by the game.</summary>
    int BtnId { get; }

    /// <summary>Further data of some popups, such as the position of the touched row.</summary>
    int param { get; }

    /// <summary>Further data of some popups, such as which of two lists the touched row belongs to.</summary>
    int Type { get; }
}

public class PopupData(int idx, int param, int btnId, int type = 0) : IPopupData
{
    public PopupData(int idx, int btnId)
        : this(idx, 0, btnId) { }

    public int Idx { get; set; } = idx;
    public int BtnId { get; set; } = btnId;
    public int param { get; set; } = param;
    public int Type { get; set; } = type;
}
