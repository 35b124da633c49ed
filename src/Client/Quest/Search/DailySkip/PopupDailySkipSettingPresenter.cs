namespace VEM.Quest;

/// <summary>Shows which stages the daily skip will run. Of the quests for single attributes, the player chooses one.</summary>
public sealed class PopupDailySkipSettingPresenter()
    : PopupPresenterBase<PopupDailySkipSettingModel, PopupDailySkipSettingView>(
        "Assets/Prefabs/Popup/Quest/DailySkip/PopupDailySkipSetting.prefab"
    )
{
    protected override async Task Setup(PopupDailySkipSettingModel model, PopupDailySkipSettingView view)
    {
        await view.UpdateView(model);
        On(view.OnClickSister, () => Answer(PopupDailySkipSettingModel.SistersButton), Se.Select);
        On(view.OnClickIcon, Choose, Se.Select);

        void Choose(DailySkipQuestListItemModel row)
        {
            model.UpdateSelectItem(row);
            view.UpdateChoice(model);
        }
    }
}
