using System.Diagnostics;
using Xunit;
using static SDL.SDL3;

namespace VEM.Engine.Tests;

public sealed class SoundQueueTests
{
    const int Rate = SoundMixer.SampleRate;
    const double Prompt = 0.03;
    const double Ahead = 0.25;

    /// <summary>While the runtime collects garbage, nothing is mixed. The queued sound must last until that is over.</summary>
    [Fact]
    public void Music_is_queued_as_far_ahead_as_it_is_decoded()
    {
        var mixer = new SoundMixer();
        var decoder = new SoundDecoder();
        mixer.Connect(decoder);
        using var queue = new SoundQueue(mixer, device: 0);
        var music = new SoundSource(mixer) { Clip = SoundClip.FromSamples(new float[30 * Rate], 1, Rate) };
        music.Play();
        mixer.EndFrame();

        // The music has just started, and its first samples aren't decoded yet. Fill the queue anyway, so that other sounds continue.
        queue.Fill(Prompt, Prompt);
        Assert.InRange(queue.Queued / (double)Rate, Prompt, Prompt + 0.02);

        var wait = Stopwatch.StartNew();
        while (!mixer.IsPlaying || !mixer.HasDecoded((int)(Ahead * Rate)))
        {
            Assert.True(wait.Elapsed.TotalSeconds < 20, "Nothing was decoded.");
            Thread.Sleep(1);
            if (!mixer.IsPlaying)
                mixer.Mix(new float[2]);
        }
        queue.Fill(Prompt, Ahead);
        Assert.InRange(queue.Queued / (double)Rate, Ahead, Ahead + 0.02);

        // Even if more is asked for, the queue takes only what has been decoded, because the rest would be silence. A decoder that still
        // runs would decode more meanwhile.
        decoder.Dispose();
        queue.Fill(Prompt, 10);
        Assert.InRange(queue.Queued / (double)Rate, Ahead, 1);
    }

    /// <summary>
    /// Everything else would be heard too late. The test belongs to this class, whose tests run one after the other: a device that closes
    /// destroys all queues of the process.
    /// </summary>
    [Fact]
    public void Only_music_is_queued_far_ahead()
    {
        // It needs no loudspeakers.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        using SoundDevice device = SoundDevice.Open();
        Assert.False(device.IsSilent);
        new SoundSource(device.Music) { Clip = SoundClip.FromSamples(new float[60 * Rate], 1, Rate) }.Play();
        Assert.True(
            SpinWait.SpinUntil(
                () =>
                {
                    device.EndFrame(TimeSpan.FromSeconds(0.016));
                    return Math.Abs(device.Music.Time - device.Mixer.Time) > 0.15;
                },
                TimeSpan.FromSeconds(20)
            ),
            "Neither is ahead."
        );
        Assert.True(device.Music.Time > device.Mixer.Time, "The effects are queued ahead, so they are heard late.");
    }

    /// <summary>
    /// Headphones may be plugged in hours after a sound has started. It must then be heard from its current position, not from its
    /// beginning.
    /// </summary>
    [Fact]
    public void What_began_without_loudspeakers_is_heard_from_where_it_is()
    {
        using var decoder = new SoundDecoder();
        var mixer = new SoundMixer();
        float[] samples = [.. Enumerable.Range(0, 30 * Rate).Select(frame => frame < 20 * Rate ? 0 : 0.5f)];
        new SoundSource(mixer) { Clip = SoundClip.FromSamples(samples, 1, Rate), Loop = true }.Play();
        mixer.Advance(3600 * 5 + 21);
        mixer.Connect(decoder);

        Assert.True(SpinWait.SpinUntil(() => mixer.HasDecoded(Rate / 10), TimeSpan.FromSeconds(20)), "Nothing was decoded.");
        float[] heard = new float[2 * Rate / 10];
        mixer.Mix(heard);

        Assert.InRange(heard[^1], 0.3f, 0.5f);
    }

    /// <summary>The mixer learns of the next sound only when the frame ends. Until then, the old sound must keep its volume.</summary>
    [Fact]
    public void A_sound_keeps_its_volume_while_the_next_one_with_another_takes_its_place()
    {
        using var decoder = new SoundDecoder();
        var mixer = new SoundMixer();
        mixer.Connect(decoder);
        var source = new SoundSource(mixer)
        {
            Clip = SoundClip.FromSamples([.. Enumerable.Repeat(0.5f, 5 * Rate)], 1, Rate),
            Volume = 0.2f,
            Loop = true,
        };
        source.Play();
        mixer.EndFrame();
        float[] heard = new float[2 * Rate / 10];
        Assert.True(
            SpinWait.SpinUntil(
                () =>
                {
                    mixer.Mix(heard);
                    return heard[^1] > 0 && mixer.HasDecoded(Rate / 10);
                },
                TimeSpan.FromSeconds(20)
            ),
            "Nothing was decoded."
        );

        source.Clip = SoundClip.FromSamples(new float[Rate], 1, Rate);
        source.Volume = 1;
        source.Play();
        mixer.Mix(heard);

        Assert.All(heard, sample => Assert.Equal(0.1f, sample, 0.001f));
    }
}
