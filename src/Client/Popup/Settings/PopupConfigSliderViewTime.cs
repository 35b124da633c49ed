using System.Globalization;

namespace VEM.Popup;

/// <summary>
/// The setting for the speed at which a scenario turns its pages automatically. It also shows for how many seconds a page stays.
/// </summary>
[FromTemplate]
public sealed class PopupConfigSliderViewTime : PopupConfigSliderView
{
    VEMTextLabel timeText = null!;

    /// <summary>Returns for how many seconds a page stays at this speed.</summary>
    public static float TimeFor(int speed) => 0.04f * (100 - speed);

    protected override void Show(int value)
    {
        base.Show(value);
        timeText.SetText(TimeFor(value).ToString("0.00秒", CultureInfo.InvariantCulture));
    }
}
