namespace VEM.Engine;

/// <summary>Gives memory that nothing uses any more back to the system when a frame has the time.</summary>
sealed class SpareMemory(TextureMemory textures)
{
    /// <summary>Bytes of freed pictures after which the heap is worth a look, although the game has not asked for it.</summary>
    const long Worthwhile = 96 << 20;

    /// <summary>The same once no picture has gone for <see cref="Calm"/> seconds: the new screen is there.</summary>
    const long WorthwhileInCalm = 2 << 20;

    const double Calm = 1.5;

    /// <summary>Seconds without a touch after which nobody minds a late frame. What rests for its next use has gone by then.</summary>
    const double Away = TextureMemory.LongIdle + 2;

    long returned;
    double lastTouch;
    bool isPacked;

    /// <summary>To be called between two frames.</summary>
    public void Tidy(bool isTouched)
    {
        if (isTouched)
            (lastTouch, isPacked) = (textures.Now, false);
        if (!isPacked && textures.Now - lastTouch > Away)
        {
            isPacked = true;
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        }
        else
            ReturnFreedPictures();
    }

    void ReturnFreedPictures()
    {
        bool isCalm = textures.Now - textures.LastFreed > Calm;
        if (textures.Freed - returned < (isCalm ? WorthwhileInCalm : Worthwhile))
            return;
        returned = textures.Freed;
        NativeHeap.ReturnHoles();
    }
}
