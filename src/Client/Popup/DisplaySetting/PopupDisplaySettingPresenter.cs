/*
 * Connects the tabs, sort buttons, filter toggles and reset button to the model, which holds the
 * settings while they are edited. Each choice replaces the model's settings.
 */
namespace VEM.Popup;

/// <summary>Lets the player choose how a list is sorted and filtered. The caller stores the settings.</summary>
public sealed class PopupDisplaySettingPresenter()
    : PopupPresenterBase<PopupDisplaySettingModel, PopupDisplaySettingView>(
        "Assets/Prefabs/Popup/Common/DisplaySetting/PopupDisplaySettingView.prefab"
    )
{
    protected override Task Setup(PopupDisplaySettingModel model, PopupDisplaySettingView panels)
    {
        // Must come first: it creates the filter rows, whose streams OnClickFilter merges below.
        panels.Offer(model.Choices, model.Settings);
        On(panels.OnClickTab, model.TabModel.SetSelectedTabValue, Se.Select);
        Bind(panels.OnClickSort, model.SetSortType, Se.Select);
        Bind(panels.OnClickFilter, row => model.SetFilter(row.Apply(model.Settings.Filter)), Se.Select);
        On(panels.OnClickReset, Reset, Se.Select);
        Bind(model.TabModel.SelectedTab, _ => panels.UpdateTab(model.TabModel));
        return Task.CompletedTask;
    }

    void Reset()
    {
        // Clears only the offered groups; a group left out of the choices keeps its flags.
        model.SetFilter(model.Choices.Groups.Aggregate(model.Settings.Filter, (flags, group) => flags.With(group.Index)));
        view.UpdateFillterValue(model.Settings.Filter);
    }
}
