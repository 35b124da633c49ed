/*
 * Connects the step buttons to the model's count: each click changes the model first, so that the
 * view then redraws the new count against the maximum.
 */
namespace VEM.Items;

/// <summary>Asks how often a pack is to be used.</summary>
public sealed class PopupUseGroupItemPresenter()
    : PopupPresenterBase<PopupUseGroupItemModel, PopupUseGroupItemView>("Assets/Prefabs/Popup/GroupItem/PopupItemUse.prefab")
{
    protected override Task Setup(PopupUseGroupItemModel model, PopupUseGroupItemView view)
    {
        On(view.OnClickCalc, Step, Se.Select);
        return view.UpdateView(model);

        void Step(StepCountBtn button)
        {
            model.Step(button);
            view.UpdateCount(model.UseCount, model.MaxUseCount);
        }
    }
}
