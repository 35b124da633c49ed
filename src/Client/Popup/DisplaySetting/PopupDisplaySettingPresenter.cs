namespace VEM.Popup;

/// <summary>Lets the player choose how a list is sorted and filtered. It stores nothing: that is for the list to do.</summary>
public sealed class PopupDisplaySettingPresenter : PopupPresenterBase
{
    const string Layout = "Assets/Prefabs/Popup/Common/DisplaySetting/PopupDisplaySettingView.prefab";

    PopupDisplaySettingModel Draft => (PopupDisplaySettingModel)model;

    /// <returns>The settings that the player confirmed; none when the popup ended in any other way.</returns>
    public static async Task<ListSettings?> Ask(DisplayChoices choices, ListSettings settings, PopupLayer layer = PopupLayer.First)
    {
        var draft = new PopupDisplaySettingModel(choices, settings, layer);
        IPopupData answer = await (await PopupController.Show<PopupDisplaySettingPresenter>(draft)).FirstAsync();
        return answer.BtnId == (int)PopupDisplaySettingButtons.OK ? draft.Settings : null;
    }

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupDisplaySettingView>(Layout, parent) is not { } panels)
            return null;
        panels.Initialize(new PopupData(idx, 0), Draft.ButtonIds, Draft.SeNames);
        panels.Offer(Draft.Choices, Draft.Settings);
        Subscribe(panels);
        return await base.Show(idx, parent, immediately);
    }

    void Subscribe(PopupDisplaySettingView panels)
    {
        OnTap(panels.OnClickTab, Draft.TabModel.SetSelectedTabValue);
        OnTap(panels.OnClickSort, Draft.SetSortType);
        OnTap(panels.OnClickFilter, row => Draft.SetFilter(row.Apply(Draft.Settings.Filter)));
        OnTap(panels.OnClickReset, _ =>
        {
            Draft.SetFilter(Draft.Settings.Filter.Cleared);
            panels.UpdateFillterValue(Draft.Settings.Filter);
        });
        Bind(Draft.TabModel.SelectedTab, _ => panels.UpdateTab(Draft.TabModel));
    }

    void OnTap<T>(Observable<T> taps, Action<T> act) => On(taps, act, Se.Select);
}
