namespace VEM.Profile;

/// <summary>Asks for a month and a day.</summary>
public sealed class PopupProfileBirthDaySettingPresenter()
    : PopupPresenterBase<PopupProfileBirthDaySettingModel, PopupProfileBirthDaySettingView>(
        "Assets/Prefabs/Popup/Profile/PopupProfileBirthDaySettingView.prefab"
    )
{
    protected override Task Setup(PopupProfileBirthDaySettingModel model, PopupProfileBirthDaySettingView view)
    {
        Bind(view.OnMonth, month => model.Month = month);
        Bind(view.OnDay, day => model.Day = day);
        return Task.CompletedTask;
    }
}
