/*
 * Checks that a silent clip of one second plays on in real time while the game's time stands
 * still, and stops at once when its object is destroyed half way.
 */
using Xunit;

namespace VEM.Engine.Tests;

public sealed class AudioSourceTests : GameTestBase
{
    [Fact]
    public void A_sound_keeps_real_time_and_ends_with_its_object()
    {
        AudioSource source = new SceneObject("Sound", Root).Add<AudioSource>();
        source.Clip = SoundClip.FromSamples(new float[8000], 1, 8000);
        Host.Loop.TimeScale = 0;
        source.Play();
        Host.Run(0.5);
        Assert.Equal(0.5, source.Position, 0.02);
        source.Object.DestroyNow();
        Assert.False(source.IsPlaying);
    }
}
