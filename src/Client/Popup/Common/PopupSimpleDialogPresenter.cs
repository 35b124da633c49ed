namespace VEM.Popup;

/// <summary>A compact dialog, whose height is set by its model.</summary>
public sealed class PopupSimpleDialogPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupDialogSimple.prefab")
{
    protected override void Prepare(PopupDialogView dialog)
    {
        if (model is PopupDialogModel sized)
            dialog.UpdateWindowSize(sized.SizeType);
    }
}
