/*
 * Holds two channels of equal length and mixes into them in place. Only Part makes a new buffer;
 * the other methods change this one. Nothing is clipped here, so sums may exceed 1 until something
 * like Limiter lowers them. The arrays are exposed directly, and Chorus, Limiter and Reverb write
 * to them.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>Stereo sound that is being mixed.</summary>
sealed class StereoBuffer(int length)
{
    public const int Rate = 48000;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => Left.Length;

    /// <summary>Adds a mono sound. What lies outside of the buffer is dropped.</summary>
    /// <param name="place">From -1 (left) to 1 (right).</param>
    public void Add(ReadOnlySpan<float> sound, int at, float gain, float place)
    {
        // Keeps the power equal at every place: the middle gives both sides a factor of 1, the far
        // left gives 1.41 and 0.
        float angle = (place + 1) * MathF.PI / 4;
        float left = gain * MathF.Cos(angle) * MathF.Sqrt(2);
        float right = gain * MathF.Sin(angle) * MathF.Sqrt(2);
        // With at = -30 the first 30 samples are skipped. A sound wholly outside leaves an empty
        // range.
        int first = Math.Max(0, -at);
        int last = Math.Min(sound.Length, Length - at);
        for (int i = first; i < last; i++)
        {
            Left[at + i] += sound[i] * left;
            Right[at + i] += sound[i] * right;
        }
    }

    public void Add(StereoBuffer other, float gain = 1)
    {
        for (int i = 0; i < Math.Min(Length, other.Length); i++)
        {
            Left[i] += other.Left[i] * gain;
            Right[i] += other.Right[i] * gain;
        }
    }

    public void Clear()
    {
        Left.AsSpan().Clear();
        Right.AsSpan().Clear();
    }

    public void Scale(float gain)
    {
        for (int i = 0; i < Length; i++)
        {
            Left[i] *= gain;
            Right[i] *= gain;
        }
    }

    /// <summary>Amplifies the difference between both sides. Played in mono, the sound stays the same.</summary>
    public void Widen(float factor)
    {
        // A factor of 0 gives mono and 1 changes nothing. With 2, the pair 0.6 and 0.2 becomes 0.8
        // and 0.
        for (int i = 0; i < Length; i++)
        {
            float middle = (Left[i] + Right[i]) / 2;
            float side = (Left[i] - Right[i]) / 2 * factor;
            Left[i] = middle + side;
            Right[i] = middle - side;
        }
    }

    public StereoBuffer Part(int from, int length)
    {
        var part = new StereoBuffer(length);
        Left.AsSpan(from, length).CopyTo(part.Left);
        Right.AsSpan(from, length).CopyTo(part.Right);
        return part;
    }
}
