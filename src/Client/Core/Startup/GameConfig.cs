/*
 * Turns the saved frame rate choice into a target for the game loop, which the FixedFrameRate
 * setter passes on.
 */
namespace VEM.Core;

/// <summary>Applies the frame rate setting.</summary>
public sealed class GameConfig : Component
{
    /// <summary>
    /// The numbers are the saved values: 1 gives 60 frames, while 2 would apply the current rate
    /// again.
    /// </summary>
    public enum FixedFrameRateType
    {
        Noramal = 0,
        High = 1,
    }

    public int fixedFrameRate { get; set; } = 30;

    public int FixedFrameRate
    {
        get => fixedFrameRate;
        set => GameLoop.Current.TargetFrameRate = fixedFrameRate = value;
    }

    /// <summary>Applies the setting. An unknown value changes nothing.</summary>
    public void SetFixedFrameRate() =>
        FixedFrameRate = (FixedFrameRateType)PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_FrameRate) switch
        {
            FixedFrameRateType.Noramal => 30,
            FixedFrameRateType.High => 60,
            _ => fixedFrameRate,
        };
}
