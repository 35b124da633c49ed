namespace VEM.Engine;

/// <summary>
/// Gives a texture the detail with which it is drawn. Software OpenGL holds it in the game's own memory, where most portraits would take
/// twice what their size on the stage needs; and it is so slow that mipmaps have to be made on a background thread. Until either is
/// ready the texture is drawn as it is.
/// </summary>
sealed class DrawnDetail(Texture texture, TextureMemory memory)
{
    /// <summary>The shares of its width and height that a figure's page may be held with.</summary>
    static readonly float[] details = [0.25f, 0.5f, 0.75f, 1];

    /// <summary>Seconds for which a texture must have been drawn smaller than it is before it is made ready for that.</summary>
    const double Settled = 0.3;

    /// <summary>A longer pause between two reduced drawings makes the second a new beginning.</summary>
    const double Moment = 0.1;

    /// <summary>When all its detail, or all its pixels, were last needed.</summary>
    double needed;

    /// <summary>When it was last to be drawn reduced.</summary>
    double lastReduced;

    /// <summary>The least detail that shows no loss when so many pixels of the screen fall on one of the picture.</summary>
    public static float For(float pixels) => Array.Find(details, detail => detail * 1.07f >= pixels) is > 0 and var detail ? detail : 1;

    /// <summary>See <see cref="Texture.Fit"/>.</summary>
    public bool Fit(float pixels)
    {
        float detail = For(pixels);
        if (!texture.IsUploaded || (detail >= texture.Detail && pixels >= texture.Detail / 2))
            needed = memory.Now;
        bool isFit = detail == texture.Detail || !texture.HasDetails;
        if (!isFit && (detail > texture.Detail || memory.Now - needed > Settled))
            texture.Replace(withMipmaps: false, detail);
        return isFit && pixels < texture.Detail / 2 && TryReduce();
    }

    /// <summary>See <see cref="Texture.TryReduce"/>.</summary>
    public bool TryReduce()
    {
        if (texture.HasMipmaps || !texture.IsLarge)
            return true;
        if (memory.Now - lastReduced > Moment)
            needed = memory.Now;
        lastReduced = memory.Now;
        if (memory.Now - needed > Settled)
            texture.Replace(withMipmaps: true, texture.Detail);
        return false;
    }
}
