/*
 * Checks a SoundMixer sample by sample, without a sound card. Source makes a source for a mono
 * clip at the mixer's own rate, Mix asks the mixer for sound in blocks and keeps the left channel,
 * and AssertSame compares it with the expected wave. Time in the mixer moves when it is mixed or
 * advanced, so starts, pauses and volumes set between two calls of Mix take effect at a known
 * sample.
 */
using System.Runtime.CompilerServices;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SoundMixerTests
{
    const int Rate = SoundMixer.SampleRate;
    /// <summary>
    /// One step of a 16-bit sample, the smallest difference such a sound can hold.
    /// </summary>
    const float Close = 1f / short.MaxValue;

    readonly SoundMixer mixer = new();

    [Theory]
    [InlineData(4801, 7777, 512)]
    [InlineData(4800, 30000, 333)]
    [InlineData(7 * Rate + 11, 8 * Rate + 5, 1024)] // long enough to be decoded as they play
    public void A_loop_follows_its_intro_to_the_sample(int introLength, int loopLength, int block)
    {
        float[] intro = Wave(0, introLength);
        // This wave goes on where the intro ends, so a lost or doubled sample at the seam shifts
        // all that follows.
        float[] loop = Wave(introLength, loopLength);
        SoundSource first = Source(intro);
        SoundSource second = Source(loop);
        second.Loop = true;

        // The mixer's time is no longer zero here, so PlayAt must count from the current time.
        // Nothing is mixed between the next two starts, so both refer to the same moment.
        Mix(100);
        second.PlayAt(mixer.Time + (float)first.Clip!.SampleCount / first.Clip.SampleRate);
        first.Play();
        float[] heard = Mix(introLength + 2 * loopLength, block);

        AssertSame([.. intro, .. loop, .. loop], heard);
        Assert.False(first.IsPlaying);
        Assert.True(second.IsPlaying);
    }

    [Fact]
    public void A_paused_pair_stays_in_step()
    {
        float[] wave = Wave(0, 20000);
        SoundSource first = Source(wave[..9000]);
        SoundSource second = Source(wave[9000..]);
        second.PlayAt(mixer.Time + 9000.0 / Rate);
        first.Play();
        Mix(5000);

        first.Pause();
        // The second source is paused while it still waits for its start, so its waiting has to
        // stand still as well.
        second.Pause();
        Assert.False(first.IsPlaying);
        // Leaves room for the fade after the pause, which would not be silent yet. The 30000
        // frames after it are more than the rest of both clips, so a source that ran on would be
        // noticed.
        Mix(1000);
        Assert.All(Mix(30000), sample => Assert.Equal(0, sample));
        double held = first.Position;
        first.Resume();
        second.Resume();
        Assert.Equal(held, first.Position);

        int at = (int)Math.Round(held * Rate);
        AssertSame(wave[at..], Mix(wave.Length - at));
    }

    [Fact]
    public void Starts_stops_and_new_volumes_do_not_click()
    {
        SoundSource source = Source(Enumerable.Repeat(1f, Rate).ToArray());
        var heard = new List<float>();
        // The parts are joined into one list, so a jump between two of them is found as well.
        void Do(Action act)
        {
            act();
            heard.AddRange(Mix(1000));
        }

        source.Volume = 0.75f;
        Do(source.Play);
        Assert.Equal(0.75f, heard[^1], Close);
        Do(() => source.Volume = 0.2f);
        Assert.Equal(0.2f, heard[^1], Close);
        // A volume that is no number must not reach the sound, as a NaN would fail the range check
        // at the end.
        Do(() => source.Volume = float.NaN);
        Do(() => source.Volume = 7);
        Do(source.Pause);
        Do(source.Resume);
        Do(source.Play);
        Do(source.Stop);

        Assert.Equal(0, heard[^1]);
        Assert.False(source.IsPlaying);
        // The clip is a constant 1, so a difference between neighbours comes from a change of
        // volume. With at most 0.011 per sample, going from silence to full volume takes at least
        // 91 samples.
        Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.InRange(Math.Abs(pair.First - pair.Second), 0, 0.011f));
    }

    [Fact]
    public void A_stopped_sound_fades_under_the_next_one()
    {
        SoundSource source = Source(Enumerable.Repeat(0.5f, Rate).ToArray());
        source.FadeOut = 0.1;
        source.Play();
        Mix(1000);

        // The sound that fades must keep its old clip and volume, although the source gets a
        // silent clip and a volume of 0 right after.
        source.Stop();
        source.Clip = SoundClip.FromSamples(new float[Rate], 1, Rate);
        source.Volume = 0;
        source.Play();

        float[] heard = Mix(Rate / 5);
        // After 0.05 of the 0.1 seconds half is left of 0.5, which is 0.25.
        Assert.Equal(0.25f, heard[Rate / 20], Close);
        Assert.Equal(0, heard[Rate / 10 + 1]);
    }

    [Theory]
    [InlineData(24000)]
    [InlineData(44100)]
    [InlineData(96000)]
    public void A_clip_of_another_rate_keeps_its_length_and_pitch(int rate)
    {
        SoundSource source = new(mixer) { Clip = SoundClip.FromSamples(Wave(0, rate, rate), 1, rate) };
        source.Play();
        Assert.Equal(1, source.Clip.Length);

        // The clip lasts exactly one second: it still plays one sample before that, and has ended
        // after the next.
        float[] heard = Mix(Rate - 1);
        Assert.True(source.IsPlaying);
        Mix(1);
        Assert.False(source.IsPlaying);
        // Converted samples lie between the given ones and are not exact, so the tolerance is
        // wider and the last 100 are left out.
        AssertSame(Wave(0, Rate)[..(Rate - 100)], heard[..(Rate - 100)], 0.002f);
    }

    [Fact]
    public void Time_passes_without_a_listener()
    {
        SoundSource once = Source(Wave(0, 3 * Rate));
        SoundSource round = Source(Wave(0, 20 * Rate));
        SoundSource later = Source(Wave(0, Rate));
        round.Loop = true;
        once.Play();
        round.Play();
        later.PlayAt(mixer.Time + 50);

        // These are 1515 frames of 1/30 second, or 50.5 seconds, and nothing is mixed. The loop
        // has done two rounds of 20 and is at 10.5, and the late sound has played for half a
        // second.
        for (int frame = 0; frame < 30 * 50 + 15; frame++)
            mixer.Advance(1 / 30.0);

        Assert.Equal(50.5, mixer.Time, 0.001);
        Assert.False(once.IsPlaying);
        Assert.Equal(10.5, round.Position, 0.001);
        Assert.Equal(0.5, later.Position, 0.001);
    }

    [Fact]
    public void What_has_been_played_is_not_kept()
    {
        WeakReference played = PlayOnce();
        mixer.Advance(1);

        GC.Collect();

        Assert.False(played.IsAlive);
    }

    /// <summary>
    /// The clip is created in a method of its own that is not inlined, so that no variable of the
    /// test keeps it alive when memory is collected.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference PlayOnce()
    {
        SoundSource source = Source(Wave(0, Rate / 2));
        source.Play();
        return new WeakReference(source.Clip);
    }

    [Fact]
    public void Many_loud_sounds_stay_below_full_scale()
    {
        for (int i = 0; i < 40; i++)
            Source(Wave(i * 7, Rate)).Play();
        // Simply added up, these 40 shifted waves would peak at about 2.4.
        Assert.All(Mix(Rate / 2), sample => Assert.InRange(sample, -1, 1));
    }

    [Fact]
    public void Effects_leave_loud_music_its_room()
    {
        var effects = new SoundMixer { Beside = mixer };
        Source([.. Enumerable.Repeat(0.45f, Rate)]).Play();
        for (int i = 0; i < 10; i++)
            new SoundSource(effects) { Clip = SoundClip.FromSamples([.. Enumerable.Repeat(0.3f, Rate)], 1, Rate) }.Play();
        // The music is mixed before the effects, which have to fit into what it leaves: 1 - 0.45 =
        // 0.55. Unlimited they would add up to 3.
        Mix(4800);
        var heard = new float[4800];
        effects.Mix(heard);
        Assert.All(heard, sample => Assert.InRange(sample, 0, 0.55f));
    }

    /// <summary>All volumes are at their highest, and the device is set up like the game's own.</summary>
    [Fact]
    public void Loud_effects_over_loud_music_stay_below_full_scale()
    {
        using var device = SoundDevice.Silent();
        var heard = new float[Rate];
        // The music comes first here too. Both outputs are added as they are, so the two mixers
        // together must stay within 1.
        foreach ((SoundMixer each, int count) in (ReadOnlySpan<(SoundMixer, int)>)[(device.Music, 1), (device.Mixer, 10)])
        {
            for (int i = 0; i < count; i++)
                new SoundSource(each) { Clip = SoundClip.FromSamples([.. Enumerable.Repeat(0.95f, Rate)], 1, Rate) }.Play();
            var own = new float[Rate];
            each.Mix(own);
            for (int i = 0; i < own.Length; i++)
                heard[i] += own[i];
        }
        Assert.All(heard, sample => Assert.InRange(sample, 0, 1));
    }

    [Fact]
    public void A_file_that_is_no_sound_is_refused()
    {
        Assert.Throws<InvalidDataException>(() => SoundClip.FromOgg([]));
        // The right first four bytes are not enough when nothing follows them.
        Assert.Throws<InvalidDataException>(() => SoundClip.FromOgg("OggS"u8.ToArray()));
        Assert.Throws<InvalidDataException>(() => SoundClip.FromOgg(new byte[5000]));
    }

    SoundSource Source(float[] samples) => new(mixer) { Clip = SoundClip.FromSamples(samples, 1, Rate) };

    /// <summary>Mixes this number of sound frames, and returns their left channel.</summary>
    float[] Mix(int frames, int block = 480)
    {
        var heard = new float[frames];
        for (int at = 0; at < frames; at += block)
        {
            // The last block is shorter when the frames do not divide evenly. Left and right
            // samples take turns, hence two floats for a frame and the step of 2 below.
            var stereo = new float[2 * Math.Min(block, frames - at)];
            mixer.Mix(stereo);
            for (int i = 0; i < stereo.Length; i += 2)
                heard[at + i / 2] = stereo[i];
        }
        return heard;
    }

    // A wave that begins at zero and rises immediately, so that a missing or additional sample is noticed.
    static float[] Wave(int from, int count, int rate = Rate) =>
        Enumerable.Range(from, count).Select(i => 0.5f * MathF.Sin((float)(i * 2.0 * Math.PI * 440 / rate % (2 * Math.PI)))).ToArray();

    /// <summary>Compares two sounds, leaving out the first 5 ms, in which a sound fades in.</summary>
    static void AssertSame(float[] expected, float[] heard, float tolerance = Close)
    {
        Assert.Equal(expected.Length, heard.Length);
        for (int i = 240; i < expected.Length; i++)
        {
            if (Math.Abs(expected[i] - heard[i]) > tolerance)
                Assert.Fail($"Sample {i}: expected {expected[i]}, heard {heard[i]}.");
        }
    }
}
