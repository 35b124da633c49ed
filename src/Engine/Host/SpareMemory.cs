namespace VEM.Engine;

/// <summary>Gives memory that nothing uses any more back to the system when a frame has the time.</summary>
sealed class SpareMemory(GameLoop loop, TextureMemory textures)
{
    /// <summary>Bytes of freed pictures after which the heap is worth a look, although the game has not asked for it.</summary>
    const long Worthwhile = 96 << 20;

    /// <summary>The same once no picture has gone for <see cref="Calm"/> seconds: the new screen is there.</summary>
    const long WorthwhileInCalm = 2 << 20;

    const double Calm = 1.5;

    /// <summary>Seconds after which a minimised game packs its heap. What rests for its next use has gone by then.</summary>
    const double Away = TextureMemory.LongIdle + 2;

    long returned;
    double lastSeen;
    bool isPacked;

    /// <summary>To be called between two frames.</summary>
    /// <param name="isSeen">Whether somebody may be watching, and would notice a late frame: automatic battles need no touch.</param>
    public void Tidy(bool isSeen)
    {
        if (isSeen)
            (lastSeen, isPacked) = (textures.Now, false);
        if (!isPacked && textures.Now - lastSeen > Away)
        {
            isPacked = true;
            loop.Sound.PackHeap();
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
