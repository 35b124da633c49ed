namespace VEM.Popup;

/// <summary>Lets the player choose how a list is sorted and filtered. It stores nothing: that is for the list to do.</summary>
public sealed class PopupDisplaySettingPresenter : PopupPresenterBase
{
    const string Layout = "Assets/Prefabs/Popup/Common/DisplaySetting/PopupDisplaySettingView.prefab";

    PopupDisplaySettingModel Draft => (PopupDisplaySettingModel)model;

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
        On(panels.OnClickTab, Draft.TabModel.SetSelectedTabValue, Se.Select);
        On(panels.OnClickSort, Draft.SetSortType, Se.Select);
        On(panels.OnClickFilter, row => Draft.SetFilter(row.Apply(Draft.Settings.Filter)), Se.Select);
        On(panels.OnClickReset, () => Reset(panels), Se.Select);
        Bind(Draft.TabModel.SelectedTab, _ => panels.UpdateTab(Draft.TabModel));
    }

    void Reset(PopupDisplaySettingView panels)
    {
        Draft.SetFilter(Draft.Settings.Filter.Cleared);
        panels.UpdateFillterValue(Draft.Settings.Filter);
    }
}
