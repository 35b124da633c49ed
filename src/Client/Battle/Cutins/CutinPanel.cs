namespace VEM.Battle;

/// <summary>The frame of one unit in a cut-in that shows several. The unit's face is in the middle of the frame's visible part.</summary>
[FromTemplate]
public sealed class CutinPanel : Component
{
    const float Overhang = 160;

    public CutinScene scene = null!;
    public BattleSkeleton enemy = null!;
    SceneObject picture = null!;

    /// <summary>
    /// Divides a length equally among panels, and returns the position of one of them. The panels are slanted, so the first and the last
    /// one extend beyond the length.
    /// </summary>
    /// <returns>The panel's middle and length, and the middle of its visible part within the panel.</returns>
    public static (float Middle, float Length, float Seen) Share(float whole, int place, int count)
    {
        float share = whole / count,
            before = place == 0 ? Overhang : 0,
            after = place == count - 1 ? Overhang : 0,
            shift = (after - before) / 2;
        return ((place + 0.5f) * share - whole / 2 + shift, share + before + after, -shift);
    }

    /// <summary>Sets the panel's position and size, and those of the figure in it.</summary>
    public void Frame(Vector2 at, Vector2 size, Vector2 face, float zoom)
    {
        (Place.AnchoredPosition, Place.SizeDelta) = (at, size);
        scene.Place.AnchoredPosition = face with { Y = 0 };
        (picture.Place.AnchoredPosition, picture.Place.LocalScale) = (face with { X = 0 }, new Vector3(zoom, zoom, 1));
    }
}
