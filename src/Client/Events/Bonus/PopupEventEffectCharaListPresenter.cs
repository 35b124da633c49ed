/*
 * Connects the tabs of the bonus popup to its model: a click only stores the selected tab, and the
 * binding to SelectedTab then redraws the list.
 */
namespace VEM.Events;

public sealed class PopupEventEffectCharaListPresenter()
    : PopupPresenterBase<PopupEventEffectCharaListModel, PopupEventEffectCharaListView>(
        "Assets/Prefabs/Popup/Quest/Event/PopupEventEffectCharaListView.prefab"
    )
{
    protected override Task Setup(PopupEventEffectCharaListModel model, PopupEventEffectCharaListView view)
    {
        On(view.OnClickTab, model.TabModel.SetSelectedTabValue, Se.Select);
        Bind(model.TabModel.SelectedTab, _ => view.UpdateList(model));
        return view.UpdateView(model);
    }
}
