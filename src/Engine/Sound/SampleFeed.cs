namespace VEM.Engine;

/// <summary>Samples on their way to the mixer: one thread decodes, another one mixes, and neither waits for the other.</summary>
abstract class SampleFeed
{
    protected const int Chunk = 2048;

    /// <summary>Whether nothing is left to be filled, ever.</summary>
    public abstract bool IsDone { get; }

    /// <summary>Whether the samples up to a frame are there. Frames count on where the clip repeats.</summary>
    public abstract bool Has(long frame);

    /// <summary>Decodes a little more.</summary>
    /// <returns>False when there is nothing to do now.</returns>
    public abstract bool Fill();

    /// <summary>Says from which frame on the samples are needed.</summary>
    public virtual void Want(long frame) { }

    /// <summary>Gives samples from a frame on for both ears; what is not decoded yet is silent.</summary>
    public abstract void Read(long frame, Span<float> stereo);

    /// <summary>Decodes what a moment needs on the caller's own thread.</summary>
    public void Prepare(long frame, int count)
    {
        Want(frame);
        while (!Has(frame + count) && Fill())
            continue;
    }

    /// <summary>The playback needs no more.</summary>
    public virtual void Close() { }
}
