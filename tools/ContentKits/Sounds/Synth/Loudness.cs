namespace VEM.ContentBuilding.Sounds;

/// <summary>Measures the perceived loudness of a sound: low tones count less, silence not at all.</summary>
static class Loudness
{
    const double Silence = -70;
    const double Quiet = 10;

    /// <summary>Decibels below full scale. Passages that are much softer than the rest are left out.</summary>
    public static double Of(StereoBuffer sound)
    {
        int block = StereoBuffer.Rate * 4 / 10;
        var powers = new List<double>();
        double[] left = Squares(sound.Left, block / 4),
            right = Squares(sound.Right, block / 4);
        for (int i = 0; i + 4 <= Math.Max(4, left.Length); i++)
            powers.Add(Enumerable.Range(i, 4).Where(k => k < left.Length).Sum(k => left[k] + right[k]) / block);
        double all = Mean(powers, Silence);
        return Mean(powers, all - Quiet);
    }

    static double Mean(List<double> powers, double gate)
    {
        double[] loud = [.. powers.Where(power => Decibels(power) > gate)];
        return loud.Length == 0 ? Silence : Decibels(loud.Average());
    }

    static double Decibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    static double[] Squares(float[] samples, int step)
    {
        Biquad head = Biquad.HighShelf(1500, 4);
        Biquad low = Biquad.HighPass(38, 0.5);
        var sums = new double[(samples.Length + step - 1) / step];
        for (int i = 0; i < samples.Length; i++)
        {
            float heard = low.Next(head.Next(samples[i]));
            sums[i / step] += heard * heard;
        }
        return sums;
    }
}
