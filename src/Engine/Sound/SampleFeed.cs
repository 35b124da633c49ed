namespace VEM.Engine;

/// <summary>A buffer between the thread that decodes and the one that mixes. Neither waits for the other.</summary>
abstract class SampleFeed
{
    protected const int Chunk = 2048;

    /// <summary>Whether everything has been decoded.</summary>
    public abstract bool IsDone { get; }

    /// <summary>Whether the samples up to a frame are available. For a repeated clip, the numbers of the frames continue.</summary>
    public abstract bool Has(long frame);

    /// <summary>Decodes a small part.</summary>
    /// <returns>False if there is nothing to do at the moment.</returns>
    public abstract bool Fill();

    /// <summary>Sets the frame from which samples are needed.</summary>
    public virtual void Want(long frame) { }

    /// <summary>Reads stereo samples, starting at a frame. Samples that have not been decoded yet are silent.</summary>
    public abstract void Read(long frame, Span<float> stereo);

    /// <summary>Decodes what is needed for a position on the caller's own thread.</summary>
    public void Prepare(long frame, int count)
    {
        Want(frame);
        while (!Has(frame + count) && Fill())
            continue;
    }

    /// <summary>Called when the playback needs no more samples.</summary>
    public virtual void Close() { }
}
