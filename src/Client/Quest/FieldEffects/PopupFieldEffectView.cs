/*
 * Fills both lists of field effects first, then fits the window to them.
 */
namespace VEM.Quest;

public sealed class PopupFieldEffectView : PopupViewBase
{
    [FromTemplate]
    FieldEffectListsView lists = null!;

    public override Task UpdateView(IModel model)
    {
        lists.UpdateView((PopupFieldEffectModel)model);
        FitWindow(lists.Lists);
        return base.UpdateView(model);
    }
}
