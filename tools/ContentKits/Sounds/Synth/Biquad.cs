/*
 * Filters sound sample by sample with five coefficients and two remembered values. The static
 * methods compute coefficients for one kind of filter each, using Angle for the shared terms and
 * Make to normalize them. Next does the filtering, and Apply runs it over a whole span in place.
 * As this is a mutable struct, a copy goes on with its own state, and each channel needs its own
 * filter.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>A filter with two poles and two zeros.</summary>
struct Biquad
{
    /// <summary>
    /// Already divided by a0. A filter that was not made by one of the static methods has only
    /// zeros here and gives silence.
    /// </summary>
    float b0,
        b1,
        b2,
        a1,
        a2;
    float z1,
        z2;

    public float Next(float input)
    {
        float output = b0 * input + z1;
        // The order matters: z1 needs the z2 of the previous sample, so z2 is replaced last.
        z1 = b1 * input - a1 * output + z2;
        z2 = b2 * input - a2 * output;
        return output;
    }

    /// <summary>
    /// The state is kept between calls, so a long sound can be filtered in consecutive parts.
    /// </summary>
    public void Apply(Span<float> sound)
    {
        for (int i = 0; i < sound.Length; i++)
            sound[i] = Next(sound[i]);
    }

    /// <summary>Takes over another filter's coefficients but keeps its own state, so that a filter can sweep.</summary>
    public void Follow(in Biquad other)
    {
        b0 = other.b0;
        b1 = other.b1;
        b2 = other.b2;
        a1 = other.a1;
        a2 = other.a2;
    }

    public static Biquad LowPass(double frequency, double q = 0.7071, double rate = StereoBuffer.Rate)
    {
        (double cos, double alpha) = Angle(frequency, q, rate);
        return Make((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad HighPass(double frequency, double q = 0.7071, double rate = StereoBuffer.Rate)
    {
        (double cos, double alpha) = Angle(frequency, q, rate);
        return Make((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lets a band pass. The level is full in its middle.</summary>
    public static Biquad BandPass(double frequency, double q, double rate = StereoBuffer.Rate)
    {
        (double cos, double alpha) = Angle(frequency, q, rate);
        return Make(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Raises or lowers a band by some decibels.</summary>
    public static Biquad Peak(double frequency, double q, double decibels, double rate = StereoBuffer.Rate)
    {
        (double cos, double alpha) = Angle(frequency, q, rate);
        // Divided by 40 instead of 20 because the gain takes effect twice, in numerator and
        // denominator. For 6 dB it is 1.41, and the middle of the band is amplified by its square,
        // about 2.
        double gain = Math.Pow(10, decibels / 40);
        return Make(1 + alpha * gain, -2 * cos, 1 - alpha * gain, 1 + alpha / gain, -2 * cos, 1 - alpha / gain);
    }

    /// <summary>Raises or lowers everything above a frequency.</summary>
    public static Biquad HighShelf(double frequency, double decibels, double q = 0.7071, double rate = StereoBuffer.Rate)
    {
        (double cos, double alpha) = Angle(frequency, q, rate);
        // As in Peak, the full effect is the square: 12 dB gives 1.995 here and a factor of about
        // 3.98 far above the frequency, while 0 Hz keeps its level.
        double gain = Math.Pow(10, decibels / 40);
        double slope = 2 * Math.Sqrt(gain) * alpha;
        return Make(
            gain * (gain + 1 + (gain - 1) * cos + slope),
            -2 * gain * (gain - 1 + (gain + 1) * cos),
            gain * (gain + 1 + (gain - 1) * cos - slope),
            gain + 1 - (gain - 1) * cos + slope,
            2 * (gain - 1 - (gain + 1) * cos),
            gain + 1 - (gain - 1) * cos - slope
        );
    }

    static (double Cos, double Alpha) Angle(double frequency, double q, double rate)
    {
        // The limits keep the angle between 0 and pi, where the sine is positive. From half the
        // rate upward it would be zero or negative and the filter would no longer settle. At 48000
        // Hz the highest frequency is 23520 Hz.
        double angle = 2 * Math.PI * Math.Clamp(frequency, 10, rate * 0.49) / rate;
        return (Math.Cos(angle), Math.Sin(angle) / (2 * q));
    }

    static Biquad Make(double b0, double b1, double b2, double a0, double a1, double a2) =>
        new()
        {
            b0 = (float)(b0 / a0),
            b1 = (float)(b1 / a0),
            b2 = (float)(b2 / a0),
            a1 = (float)(a1 / a0),
            a2 = (float)(a2 / a0),
        };
}
