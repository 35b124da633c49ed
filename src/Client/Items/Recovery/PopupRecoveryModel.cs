namespace VEM.Items;

/// <summary>The ways to refill something. It outlives its popup: the opener reads the choice, and may show it again.</summary>
public abstract class PopupRecoveryModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public enum ButtonType
    {
        Close = 0,
        Cancel = 1,

        /// <summary>The player has chosen a way.</summary>
        MaterialSelect = 2,
    }

    /// <summary>Its rows are <see cref="IRecoveryWay"/>s.</summary>
    public ListModel Materials { get; } = new(CustomeEventType.Click);
    public int SelectItemId { get; private set; }

    /// <summary>Empty keeps the template's title; the same holds for the text.</summary>
    public string TitleText { get; protected set; } = "";
    public string BodyText { get; protected set; } = "";

    public void SetSelectItemId(int value) => SelectItemId = value;
}
