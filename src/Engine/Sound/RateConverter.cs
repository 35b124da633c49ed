using System.Collections.Concurrent;

namespace VEM.Engine;

/// <summary>Converts samples to the mixer's rate, with a windowed sinc filter for each position between two samples.</summary>
sealed class RateConverter
{
    const int Reach = 16;
    const int Taps = Reach * 2;

    static readonly ConcurrentDictionary<int, float[]> filters = new();

    readonly SampleReader source;
    readonly int channels;
    readonly float[] filter;
    readonly int places;
    readonly int step;
    readonly float[] window;
    int first;
    int end;
    int place;
    bool atEnd;

    public RateConverter(int rate, int channels, SampleReader source)
    {
        this.source = source;
        this.channels = channels;
        int divisor = Gcd(rate, SoundMixer.SampleRate);
        places = SoundMixer.SampleRate / divisor;
        step = rate / divisor;
        filter = filters.GetOrAdd(rate, _ => MakeFilter());
        window = new float[4096 * channels];
        // The first sample is in the middle of the filter, after silence.
        end = (Reach - 1) * channels;
    }

    /// <returns>How many samples were created: always as many as requested. After the end they are silent.</returns>
    public int Read(Span<float> samples)
    {
        for (int i = 0; i + channels <= samples.Length; i += channels)
        {
            if (first + Taps * channels > end)
                Refill();
            ReadOnlySpan<float> taps = filter.AsSpan(place * Taps, Taps);
            for (int channel = 0; channel < channels; channel++)
            {
                float sum = 0;
                for (int tap = 0, at = first + channel; tap < Taps; tap++, at += channels)
                    sum += taps[tap] * window[at];
                samples[i + channel] = sum;
            }
            place += step;
            first += place / places * channels;
            place %= places;
        }
        return samples.Length;
    }

    void Refill()
    {
        int kept = end - first;
        window.AsSpan(first, kept).CopyTo(window);
        first = 0;
        end = kept;
        while (end < window.Length)
        {
            int read = atEnd ? 0 : source.Read(window.AsSpan(end));
            atEnd = read == 0;
            if (atEnd)
            {
                window.AsSpan(end).Clear();
                read = window.Length - end;
            }
            end += read;
        }
    }

    float[] MakeFilter()
    {
        // Frequencies that are too high for the mixer's rate are removed, slightly early because of the filter's slope.
        double cut = Math.Min(1, places / (double)step) * 0.96;
        var made = new float[places * Taps];
        for (int at = 0; at < places; at++)
        {
            double sum = 0;
            for (int tap = 0; tap < Taps; tap++)
            {
                double x = tap - (Reach - 1) - at / (double)places;
                double sinc = x == 0 ? cut : Math.Sin(Math.PI * x * cut) / (Math.PI * x);
                double bell = Math.Cos(Math.PI * x / Taps);
                sum += made[at * Taps + tap] = (float)(sinc * bell * bell);
            }
            for (int tap = 0; tap < Taps; tap++)
                made[at * Taps + tap] /= (float)sum;
        }
        return made;
    }

    static int Gcd(int a, int b) => b == 0 ? a : Gcd(b, a % b);
}
