namespace VEM.Engine;

/// <summary>Returns unused memory to the system when there is time for it.</summary>
sealed class SpareMemory(GameLoop loop, TextureMemory textures)
{
    /// <summary>After this many bytes of pictures have been freed, their memory is returned even if the game hasn't requested it.</summary>
    const long Worthwhile = 96 << 20;

    /// <summary>
    /// The same limit if no picture has been freed for <see cref="Calm"/> seconds, because then the new screen is complete.
    /// </summary>
    const long WorthwhileInCalm = 2 << 20;

    const double Calm = 1.5;

    /// <summary>After how many seconds a minimised game frees all that isn't in use, and compacts its heap.</summary>
    const double Away = TextureMemory.LongIdle + 2;

    long returned;
    double lastSeen;
    bool isPacked;

    /// <summary>Must be called between two frames.</summary>
    /// <param name="isSeen">
    /// Whether the player may be watching and would notice a delayed frame. Automatic battles are watched without touching anything.
    /// </param>
    public void Tidy(bool isSeen)
    {
        if (isSeen)
            (lastSeen, isPacked) = (textures.Now, false);
        if (!isPacked && textures.Now - lastSeen > Away)
        {
            isPacked = true;
            Catalogue.Main?.FreeResting();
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
