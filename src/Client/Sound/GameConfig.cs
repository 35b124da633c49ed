/*
 * Component that holds a frame rate setting, which starts at 30.
 */
namespace VEM.Sound;

public sealed class GameConfig : Component
{
    public int fixedFrameRate { get; set; } = 30;

    public void SetFixedFrameRate() { }
}
