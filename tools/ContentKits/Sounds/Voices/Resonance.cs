/*
 * Amplifies one band by feeding back its last two outputs; Tune must come before the first Next,
 * and later calls keep those outputs so that the resonance can glide.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>A filter for one resonance of the mouth.</summary>
struct Resonance
{
    double a,
        b,
        c;
    double last,
        before;

    public void Tune(double frequency, double width)
    {
        double radius = Math.Exp(-Math.PI * width / StereoBuffer.Rate);
        c = -radius * radius;
        b = 2 * radius * Math.Cos(2 * Math.PI * Math.Min(frequency, 11000) / StereoBuffer.Rate);
        // Makes the gain at 0 Hz exactly 1, whatever the tuning.
        a = 1 - b - c;
    }

    public double Next(double input)
    {
        double output = a * input + b * last + c * before;
        before = last;
        last = output;
        return output;
    }
}
