/*
 * Synthesizes a phrase in three stages. Plan turns the syllables into one gesture per millisecond,
 * Say smooths these and sends pulses and noise through the filters of the mouth, and Finish
 * corrects the tone and halves the rate. Plan and Say draw from the same noise, so the same seed
 * and phrase give the same sound only on a new Throat, and an added draw changes everything after
 * it.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>
/// Speaks phrases that have a mood but no words. Pulses and noise from the throat pass through the resonances of the mouth, which glide
/// from one sound to the next.
/// </summary>
sealed class Throat(Speaker speaker, int seed)
{
    const int Rate = StereoBuffer.Rate;
    /// <summary>
    /// Samples per gesture: 1 ms at 48000 Hz.
    /// </summary>
    const int Step = 48;
    /// <summary>
    /// Seconds that a plain syllable lasts at speed 1, before its random variation.
    /// </summary>
    const double Beat = 0.17;
    const double Silence = 0.03;

    /// <summary>The state of throat and mouth at one moment.</summary>
    readonly record struct Gesture(double Pitch, double Voice, double Air, double Hiss, Mouth Mouth);

    /// <summary>
    /// Must not be readonly: Next would then advance a copy and return the same number each time.
    /// </summary>
    Noise noise = new(seed);

    /// <returns>One channel at half the usual rate.</returns>
    public float[] Say(Syllable[] phrase)
    {
        List<Gesture> gestures = Plan(phrase);
        var sound = new float[gestures.Count * Step + (int)(Silence * Rate)];
        var mouth = new Resonance[6];
        // The resonances above the third hardly change.
        mouth[3].Tune(3900 * speaker.Size, 300);
        mouth[4].Tune(4900 * speaker.Size, 450);
        mouth[5].Tune(6100 * speaker.Size, 700);
        Biquad hiss = Biquad.BandPass(5200, 0.8);
        double phase = 0,
            voice = 0,
            air = 0,
            hissing = 0;
        // The resonances fade out in the silence at the end.
        Gesture silence = gestures[^1] with { Voice = 0, Air = 0, Hiss = 0 };
        for (int i = 0; i < sound.Length; i++)
        {
            Gesture now = i / Step < gestures.Count ? gestures[i / Step] : silence;
            if (i % Step == 0)
            {
                // Air widens the first resonance: at 0.7 it is 174 Hz wide instead of 90.
                mouth[0].Tune(now.Mouth.First * speaker.Size, 90 + now.Air * 120);
                mouth[1].Tune(now.Mouth.Second * speaker.Size, 130);
                mouth[2].Tune(now.Mouth.Third * speaker.Size, 200);
            }
            // Levels approach their goals gradually, since jumps between gestures would click. The
            // voice needs about 250 samples (5 ms) for most of the way, the hiss about 100.
            voice += (now.Voice - voice) * 0.004;
            air += (now.Air - air) * 0.006;
            hissing += (now.Hiss - hissing) * 0.01;
            // Summing up the phase keeps the wave continuous while the pitch changes. At 320 Hz a
            // cycle takes 150 samples.
            phase += now.Pitch / Rate;
            phase -= Math.Floor(phase);
            float white = noise.Next();
            double source = voice * Pulse(phase, now.Pitch / Rate) + air * white * (0.5 + 0.5 * Math.Sin(2 * Math.PI * phase));
            // The resonances work in a chain, each filtering the output of the one before. The
            // hiss is added after them, past the mouth.
            for (int k = 0; k < mouth.Length; k++)
                source = mouth[k].Next(source);
            sound[i] = (float)(source + (0.12 * hissing + 0.05 * air) * hiss.Next(white));
        }
        return Finish(sound);
    }

    // The vocal folds open slowly and close fast.
    static double Pulse(double phase, double step)
    {
        const double Open = 0.42,
            Close = 0.2,
            Snap = 0.2 * Math.PI / 2 / Close;
        // The rising and the falling part each have an area of 0.2 and cancel out, so the pulse
        // has no constant offset. For the remaining 38% of the cycle the folds are closed.
        double flow =
            phase < Open ? 0.2 * Math.PI / 2 / Open * Math.Sin(Math.PI * phase / Open)
            : phase < Open + Close ? -Snap * Math.Sin(Math.PI / 2 * (phase - Open) / Close)
            : 0;
        // The pulse ends in a corner, which is rounded over two samples to avoid aliasing.
        double far = (phase - Open - Close) / step;
        // Without the correction the value would jump from -Snap to 0. With it, both sides meet at
        // -Snap / 2.
        return flow
            + far switch
            {
                >= 0 and < 1 => -Snap / 2 * (1 - far) * (1 - far),
                > -1 and < 0 => Snap / 2 * (1 + far) * (1 + far),
                _ => 0,
            };
    }

    /// <summary>
    /// Needs at least one syllable. Pitch and mouth carry over from each syllable to the next, so
    /// that the voice glides instead of starting anew.
    /// </summary>
    List<Gesture> Plan(Syllable[] phrase)
    {
        var gestures = new List<Gesture>();
        double pitch = speaker.Pitch;
        Mouth mouth = Mouth.Of(phrase[0].Vowel);
        double sway = noise.Next() * 3;
        foreach (Syllable syllable in phrase)
        {
            if (syllable.Vowel == ' ')
            {
                // A rest holds pitch and mouth and only silences the sources. The speaker's speed
                // does not shorten it.
                Add(syllable.Length * Beat, _ => new Gesture(pitch, 0, 0, 0, mouth));
                continue;
            }
            // Twelve steps are an octave: step 4 at 320 Hz aims at about 403 Hz, give or take a
            // quarter of a semitone.
            double goal = speaker.Pitch * Math.Pow(2, (syllable.Step * speaker.Song + noise.Next() * 0.25) / 12);
            Mouth vowel = Mouth.Of(syllable.Vowel);
            // Without a consonant the mouth is already 60% of the way to the new vowel.
            Mouth start = syllable.Consonant == ' ' ? mouth.Toward(vowel, 0.6) : Mouth.Of(syllable.Consonant);
            AddConsonant(syllable.Consonant, start, goal);
            double from = pitch,
                length = syllable.Length * Beat / speaker.Speed * (1 + 0.06 * noise.Next());
            double loud = syllable.Strength * (syllable.Vowel is 'n' or 'm' ? 0.55 : 1);
            Add(length, time =>
            {
                // Over a plain syllable the bend goes from 0.9 to -1.3 semitones; a glide of 4
                // ends at 2.7 instead. The vibrato begins after 0.12 s and is full at 0.22 s, so
                // it is heard mainly in long syllables.
                double part = time / length;
                // The pitch falls slightly within each syllable, as in speech.
                double bend =
                    0.9
                    - 2.2 * part
                    + syllable.Glide * part * part
                    + 0.22 * Math.Clamp((time - 0.12) / 0.1, 0, 1) * Math.Sin(2 * Math.PI * 5.8 * time + sway);
                double tone = (goal + (from - goal) * Math.Exp(-time / 0.05)) * Math.Pow(2, bend / 12);
                // Rises within 25 ms and fades over the last 30 ms, so that syllables join without
                // clicks.
                double swell = loud * Math.Min(1, time / 0.025) * (1 - 0.35 * part) * Math.Min(1, (length - time) / 0.03);
                return new Gesture(tone, swell, speaker.Breath * swell, 0, start.Toward(vowel, 1 - Math.Exp(-time / 0.028)));
            });
            (pitch, mouth) = (goal, vowel);
        }
        return gestures;

        void AddConsonant(char consonant, Mouth shape, double tone)
        {
            (double Length, double Voice, double Air, double Hiss) way = consonant switch
            {
                'm' or 'n' => (0.055, 0.4, 0, 0),
                'h' or 'f' => (0.06, 0, 0.55, consonant == 'f' ? 0.12 : 0),
                's' => (0.07, 0, 0.1, 0.8),
                'r' => (0.022, 0.3, 0, 0),
                'y' or 'w' => (0.035, 0.6, 0.05, 0),
                'd' or 'g' or 'b' => (0.03, 0.2, 0, 0),
                't' or 'k' or 'p' => (0.045, 0, 0, 0),
                _ => default,
            };
            // The default length of 0 adds no gestures, as for a syllable without a consonant.
            Add(way.Length, _ => new Gesture(tone, way.Voice, way.Air, way.Hiss, shape));
            // These consonants are 45 ms of closed mouth followed by a 16 ms burst of air.
            if (consonant is 't' or 'k' or 'p')
                Add(0.016, _ => new Gesture(tone, 0, 0.7, consonant == 't' ? 0.5 : 0.1, shape));
        }

        void Add(double length, Func<double, Gesture> at)
        {
            for (double time = 0; time < length; time += Step / (double)Rate)
                gestures.Add(at(time));
        }
    }

    float[] Finish(float[] sound)
    {
        Biquad.HighPass(130).Apply(sound);
        Biquad.HighShelf(1600, 8 + speaker.Bright).Apply(sound);
        Biquad.HighShelf(4000, 12).Apply(sound);
        // Both low passes must come before the halving. At 24000 Hz nothing above 12000 Hz can be
        // kept: a rest at 15000 Hz would come back as 9000 Hz.
        Biquad.LowPass(9000).Apply(sound);
        Biquad.LowPass(10000).Apply(sound);
        var half = new float[sound.Length / 2];
        for (int i = 0; i < half.Length; i++)
            half[i] = sound[2 * i];
        return half;
    }
}
