namespace VEM.Popup;

/// <summary>A dialog with a panel: its first touch runs the model's action, and the dialog stays.</summary>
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
