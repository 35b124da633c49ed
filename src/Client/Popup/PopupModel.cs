namespace VEM.Popup;

/// <summary>The common data of most popups.</summary>
/// <param name="buttons">The buttons, in the order of the template's <c>btns</c>.</param>
/// <param name="autoHide">Whether any answer closes the popup before its caller gets the answer.</param>
public abstract class PopupModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : ModelBase, IPopupModel
{
    public PopupLayer Layer => layer;
    public int[] ButtonIds { get; } = [.. buttons.Select(button => button.Id)];

    /// <summary>The sound of each button, in the order of the buttons.</summary>
    public string[] SeNames { get; } = [.. buttons.Select(button => button.Sound)];
    public bool AutoHide => autoHide;

    /// <summary>
    /// Whether the popup opens by itself, or tells something that the player doesn't see again, such as rewards. It then only closes when she
    /// can have read it.
    /// </summary>
    public virtual bool IsShownOnce => this is IReceipt;

    /// <summary>
    /// Whether the player has asked for the popup, and can do so again. Models of popups that also open by themselves then return false from
    /// <see cref="IsShownOnce"/>.
    /// </summary>
    public bool IsAskedFor { get; set; }

    /// <summary>
    /// The time that it takes to read the popup. One or two rewards are seen sooner than many. And where the player can choose something, such as
    /// a count, she needs longer.
    /// </summary>
    public virtual double SecondsToRead =>
        !IsShownOnce ? 1.5
        : this is IReceipt receipt && receipt.Received.Take(3).Count() < 3 ? 1
        : 1.3;
}

/// <summary>
/// The base for a popup above everything that is open, with a cross, a no and a yes. It answers once, with a <see cref="DialogButton"/>.
/// </summary>
public abstract class PopupQuestionModel() : PopupModel(PopupController.TopLayer, PopupButtons.CrossNoYes, autoHide: true);

/// <summary>The base model for a popup that is only read. It is above all others, and both its buttons close it.</summary>
public abstract class ReadingPopupModel(string closeSe = Se.Cancel)
    : PopupModel(PopupController.TopLayer, [new(0, closeSe), new(1, closeSe)], autoHide: true);
