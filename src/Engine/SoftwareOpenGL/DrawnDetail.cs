namespace VEM.Engine;

/// <summary>
/// Adapts the detail of a texture to the size at which it is drawn. Software OpenGL stores textures in main memory, where most portraits
/// would need twice the memory that their size on the stage requires. It is also so slow that mipmaps must be created on a background
/// thread. Until they are ready, the texture is drawn unchanged.
/// </summary>
sealed class DrawnDetail(Texture texture, TextureMemory memory)
{
    /// <summary>The levels of detail for a figure's page, as fractions of its width and height.</summary>
    static readonly float[] details = [0.25f, 0.5f, 0.75f, 1];

    /// <summary>For how many seconds a texture must have been drawn at a smaller size before it is adapted.</summary>
    const double Settled = 0.3;

    /// <summary>After a longer pause, the time starts again.</summary>
    const double Moment = 0.1;

    /// <summary>When the full detail, or all pixels, were last needed.</summary>
    double needed;

    /// <summary>When mipmaps were last needed, whether they were ready or not.</summary>
    double lastReduced;

    /// <summary>The lowest level of detail without visible loss, for a number of screen pixels per pixel of the picture.</summary>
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
