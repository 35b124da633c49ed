namespace VEM.Engine;

/// <summary>A buffer of samples between two threads that never wait for each other: one decodes, the other mixes.</summary>
abstract class SampleFeed
{
    protected const int Chunk = 2048;

    /// <summary>Whether everything has been decoded.</summary>
    public abstract bool IsDone { get; }

    /// <summary>Whether the samples up to a frame are there. Frames count on where the clip repeats.</summary>
    public abstract bool Has(long frame);

    /// <summary>Decodes a little more.</summary>
    /// <returns>False when there is nothing to do now.</returns>
    public abstract bool Fill();

    /// <summary>Sets the frame from which samples are needed.</summary>
    public virtual void Want(long frame) { }

    /// <summary>Reads stereo samples from a frame on. Those that are not decoded yet are silent.</summary>
    public abstract void Read(long frame, Span<float> stereo);

    /// <summary>Decodes what a moment needs on the caller's own thread.</summary>
    public void Prepare(long frame, int count)
    {
        Want(frame);
        while (!Has(frame + count) && Fill())
            continue;
    }

    /// <summary>Called when the playback needs no more samples.</summary>
    public virtual void Close() { }
}
