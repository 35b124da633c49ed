namespace VEM.Popup;

/// <summary>A compact dialog, as high as its model says. Battles use it too.</summary>
public sealed class PopupSimpleDialogPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Common/PopupDialogSimple.prefab")
{
    public override async Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    ) => await Build(idx, parent) ? await base.ShowBattle(idx, parent, immediately, ignoreTimescale, openType) : null;

    protected override void Prepare(PopupDialogView dialog)
    {
        if (model is PopupDialogModel sized)
            dialog.UpdateWindowSize(sized.SizeType);
    }
}
