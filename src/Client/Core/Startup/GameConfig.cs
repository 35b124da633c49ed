namespace VEM.Core;

/// <summary>Turns the frame rate setting into the game's pace.</summary>
public sealed class GameConfig : Component
{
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

    /// <summary>Takes over the setting; a value that is none of its choices changes nothing.</summary>
    public void SetFixedFrameRate() =>
        FixedFrameRate = (FixedFrameRateType)PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_FrameRate) switch
        {
            FixedFrameRateType.Noramal => 30,
            FixedFrameRateType.High => 60,
            _ => fixedFrameRate,
        };
}
