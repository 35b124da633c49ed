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

    /// <summary>
    /// The steps between the levels below the first. There the outlines are as thin as a pixel and would fray if the page were scaled
    /// again when it is drawn.
    /// </summary>
    const float SmallStep = 1 / 64f;

    /// <summary>How much a page can be enlarged without visible loss.</summary>
    const float Enlarged = 1.07f;

    /// <summary>For how many seconds a texture must have been drawn at a smaller size before it is adapted.</summary>
    const double Settled = 0.3;

    /// <summary>After a longer pause, the time starts again.</summary>
    const double Moment = 0.1;

    /// <summary>When the full detail, or all pixels, were last needed.</summary>
    double needed;

    /// <summary>When it was last drawn as a figure's page.</summary>
    double lastFitted;

    /// <summary>When mipmaps were last needed, whether they were ready or not.</summary>
    double lastReduced;

    /// <summary>The screen pixels for each pixel of the picture when it was last drawn as a figure's page.</summary>
    float lastPixels;

    /// <summary>The lowest level of detail without visible loss, for a number of screen pixels per pixel of the picture.</summary>
    public static float For(float pixels) =>
        pixels < details[0]
            ? MathF.Max(MathF.Ceiling(pixels / SmallStep), 4) * SmallStep
            : details.FirstOrDefault(detail => detail * Enlarged >= pixels, 1);

    /// <summary>See <see cref="Texture.Fit"/>.</summary>
    public bool Fit(float pixels)
    {
        float detail = For(pixels);
        bool isBlurred = texture.Detail < 1 && pixels > texture.Detail * Enlarged;
        // A figure that breathes changes its size a little.
        bool isWasted = detail < texture.Detail * 0.9f;
        NoteUse(pixels, isWasted);
        if (!texture.HasDetails || (!isBlurred && !isWasted))
            return pixels < texture.Detail / 2 && TryReduce();
        if (isBlurred)
            // While a figure grows, it doesn't need a new page for each small step.
            texture.Replace(withMipmaps: false, MathF.Max(detail, details[0]));
        else if (memory.Now - needed > Settled)
            texture.Replace(withMipmaps: false, detail);
        return false;
    }

    /// <summary>Notes at which size it is drawn, and whether that needs the present detail.</summary>
    void NoteUse(float pixels, bool isWasted)
    {
        // A figure from an earlier screen can be tiny at first, in a popup that opens.
        bool isBack = memory.Now - lastFitted > Moment;
        lastFitted = memory.Now;
        lastPixels = pixels;
        if (!texture.IsUploaded || isBack || (!isWasted && pixels >= texture.Detail / 2))
            needed = memory.Now;
    }

    /// <summary>Whether a page of this detail would still be sharp.</summary>
    public bool Suffices(float detail) => lastPixels <= detail * Enlarged;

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
        else
            memory.IsUnsettled = true;
        return false;
    }
}
