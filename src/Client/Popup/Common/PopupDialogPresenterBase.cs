/*
 * Builds a common dialog from a template: it creates the view, passes it the button ids and
 * sounds, starts filling in the texts, and then lets a subclass add its own part in Prepare.
 */
namespace VEM.Popup;

/// <summary>The base of the common dialogs. They differ in their templates.</summary>
public abstract class PopupDialogPresenterBase(string templatePath) : PopupPresenterBase
{
    protected sealed override async Task<bool> Build(int idx, SceneObject parent)
    {
        if (await CreateView<PopupDialogView>(templatePath, parent) is not { } dialog)
            return false;
        var texts = (IPopupDialogModel)model;
        if (texts.Title == "エラー")
            VEMDebug.LogWarning($"The player reads: {texts.Body}");
        dialog.Initialize(new PopupData(idx, 0), texts.ButtonIds, texts.ButtonSeNames);
        // Not awaited, so Prepare can run before the labels and texts are set.
        dialog.UpdateView(texts).Forget();
        Prepare(dialog);
        return true;
    }

    protected virtual void Prepare(PopupDialogView dialog) { }
}
