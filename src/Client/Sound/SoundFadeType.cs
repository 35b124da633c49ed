/*
 * Tells SoundManager.FadeBgm whether to raise music from silence or lower it to silence.
 */
namespace VEM.Sound;

public enum SoundFadeType
{
    FadeIn = 0,
    FadeOut = 1,
}
