namespace VEM.ContentBuilding.Portraits;

/// <summary>Where hair grows or hangs. This decides how closely it lies, and how <see cref="HairBrush"/> paints it.</summary>
enum HairPlace
{
    /// <summary>On the front of the head. It lies on the skull, as one mass until its locks part over the forehead.</summary>
    Crown,

    /// <summary>Standing up from the crown, and painted like the hair on it.</summary>
    Rising,

    /// <summary>Beside the face. It lies on the skull down to the temples, and hangs free below.</summary>
    Beside,

    /// <summary>Behind the head, in its shadow.</summary>
    Behind,

    /// <summary>In front of the body, or off the head, in the full light.</summary>
    Tail,
}
