using System.Globalization;

namespace VEM.Popup;

/// <summary>The speed of pages that turn by themselves, with the time that a page stays.</summary>
[FromTemplate]
public sealed class PopupConfigSliderViewTime : PopupConfigSliderView
{
    VEMTextLabel timeText = null!;

    /// <summary>How long a page stays at a speed, in seconds.</summary>
    public static float TimeFor(int speed) => 0.04f * (100 - speed);

    protected override void Show(int value)
    {
        base.Show(value);
        timeText.SetText(TimeFor(value).ToString("0.00秒", CultureInfo.InvariantCulture));
    }
}
