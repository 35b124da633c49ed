namespace VEM.Popup;

public interface IPopupDialogBlockModel : IPopupDialogModel
{
    /// <summary>Called at the first touch of the dialog's panel.</summary>
    Action? OnClickBlock { get; }
}

/// <summary>A dialog with a panel that can be touched once.</summary>
public sealed class PopupDialogBlockModel : PopupDialogModel, IPopupDialogBlockModel
{
    public PopupDialogBlockModel(PopupLayer layer, TextType[] buttonTexts, string title, string body, PopupButton[] buttons, bool autoHide)
        : base(layer, buttonTexts, title, body, buttons, autoHide) { }

    public PopupDialogBlockModel(PopupLayer layer, string[] buttonTextsStr, string title, string body, PopupButton[] buttons, bool autoHide)
        : base(layer, buttonTextsStr, title, body, buttons, autoHide) { }

    public Action? OnClickBlock { get; private set; }

    public void SetBlockAction(Action? action) => OnClickBlock = action;
}

[FromTemplate]
public sealed class PopupDialogBlockView : PopupDialogView
{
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

/// <summary>A dialog with a panel. The first touch of the panel runs the model's action, and the dialog stays open.</summary>
public sealed class PopupDialogBlockPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupDialogBlockView.prefab")
{
    protected override void Prepare(PopupDialogView dialog)
    {
        var panel = (PopupDialogBlockView)dialog;
        panel
            .OnClickPanel.Take(1)
            .Subscribe(_ =>
            {
                panel.EnableTrigger(false);
                ((IPopupDialogBlockModel)model).OnClickBlock?.Invoke();
            });
    }
}
