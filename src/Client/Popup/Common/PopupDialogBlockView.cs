/*
 * Adds a panel to the common dialog: clicks on it come out as a stream, and the presenter hides it
 * through EnableTrigger after the first one.
 */
namespace VEM.Popup;

public sealed class PopupDialogBlockView : PopupDialogView
{
    [FromTemplate]
    CustomEventView trigger = null!;

    public Observable<CustomEventData> OnClickPanel => trigger.OnClick;

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        trigger.Initialize(CustomeEventType.Click);
    }

    /// <summary>Shows or hides the panel.</summary>
    public void EnableTrigger(bool flag) => trigger.Object.SetActive(flag);
}
