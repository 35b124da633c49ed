namespace VEM.Profile;

public sealed class PopupProfileBirthDaySettingView : PopupViewBase
{
    [FromTemplate]
    TextField month_input = null!;

    [FromTemplate]
    TextField day_input = null!;

    public Observable<int> OnMonth => NumbersOf(month_input);
    public Observable<int> OnDay => NumbersOf(day_input);

    static Observable<int> NumbersOf(TextField input) => input.OnEndEdit.Select(text => int.TryParse(text, out int number) ? number : 0);
}
