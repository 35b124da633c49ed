namespace VEM.Profile;

public sealed class PopupProfileBirthDaySettingModel : PopupFormModel
{
    /// <summary>A leap year, so that 29 February is accepted.</summary>
    const int BaseYear = 2000;

    public int Month { get; set; }
    public int Day { get; set; }
    public bool IsValid => Month is >= 1 and <= 12 && Day >= 1 && Day <= DateTime.DaysInMonth(BaseYear, Month);
}

[FromTemplate]
public sealed class PopupProfileBirthDaySettingView : PopupViewBase
{
    TextField month_input = null!;
    TextField day_input = null!;

    public Observable<int> OnMonth => NumbersOf(month_input);
    public Observable<int> OnDay => NumbersOf(day_input);
    public Observable<string> OnSubmit => day_input.OnSubmit;

    public void Focus() => month_input.Focus();

    static Observable<int> NumbersOf(TextField input) => input.OnEndEdit.Select(text => int.TryParse(text, out int number) ? number : 0);
}

/// <summary>Asks for the month and the day of the player's birthday.</summary>
public sealed class PopupProfileBirthDaySettingPresenter()
    : PopupPresenterBase<PopupProfileBirthDaySettingModel, PopupProfileBirthDaySettingView>(
        "Assets/Prefabs/Popup/Profile/PopupProfileBirthDaySettingView.prefab"
    )
{
    protected override Task Setup(PopupProfileBirthDaySettingModel model, PopupProfileBirthDaySettingView view)
    {
        Bind(view.OnMonth, month => model.Month = month);
        Bind(view.OnDay, day => model.Day = day);
        On(view.OnSubmit, () => Answer(DialogButton.Yes), Se.Decide);
        view.Focus();
        return Task.CompletedTask;
    }
}
