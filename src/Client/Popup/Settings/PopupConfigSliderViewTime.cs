using System.Globalization;

namespace VEM.Popup;

/// <summary>The setting for the speed at which pages turn automatically. It also shows how long a page stays.</summary>
[FromTemplate]
public sealed class PopupConfigSliderViewTime : PopupConfigSliderView
{
    VEMTextLabel timeText = null!;

    /// <summary>Returns how long a page stays at a speed, in seconds.</summary>
    public static float TimeFor(int speed) => 0.04f * (100 - speed);

    protected override void Show(int value)
    {
        base.Show(value);
        timeText.SetText(TimeFor(value).ToString("0.00秒", CultureInfo.InvariantCulture));
    }
}
