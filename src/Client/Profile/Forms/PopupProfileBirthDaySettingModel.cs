namespace VEM.Profile;

public sealed class PopupProfileBirthDaySettingModel : PopupFormModel
{
    /// <summary>A leap year, so that every birthday is in it.</summary>
    const int BaseYear = 2000;

    public int Month { get; set; }
    public int Day { get; set; }
    public bool IsValid => Month is >= 1 and <= 12 && Day >= 1 && Day <= DateTime.DaysInMonth(BaseYear, Month);
}
