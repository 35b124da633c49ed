/*
 * Shows the tabs, explanation and rows of the bonus popup, and passes on clicks on the tabs.
 */
namespace VEM.Events;

public sealed class PopupEventEffectCharaListView : PopupViewBase
{
    [FromTemplate]
    ListView effectCharaList = null!;

    [FromTemplate]
    VEMTextLabel attention = null!;

    [FromTemplate]
    TabView tabView = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>
    /// The model works out Attention and Rows from its selected tab, so select the tab before
    /// calling this.
    /// </summary>
    public void UpdateList(PopupEventEffectCharaListModel model)
    {
        tabView.Show(model.TabModel);
        attention.SetText(model.Attention);
        effectCharaList.Show(model.Rows, fromTop: false);
    }
}
