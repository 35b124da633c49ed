using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Where a drawn piece belongs.</summary>
/// <param name="Layer">Its place in <see cref="Layers.Order"/>.</param>
/// <param name="Bone">What moves it.</param>
/// <param name="Slot">The slot that shows it; none for one named like the layer.</param>
sealed record Place(string Layer, string Bone, string? Slot = null)
{
    /// <summary>Names one of several pieces that take turns in the slot; animations call them.</summary>
    public string? Variant { get; init; }

    /// <summary>Variants for which this piece serves too, in its skin.</summary>
    public IReadOnlyList<string> Serves { get; init; } = [];

    /// <summary>The skin to which the piece belongs.</summary>
    public string Skin { get; init; } = Figure.AllSkins;

    /// <summary>Whether an animation has to call the piece before it shows.</summary>
    public bool Hidden { get; init; }

    /// <summary>How the slot mixes with what lies below; none for the usual way.</summary>
    public string? Blend { get; init; }

    /// <summary>Light without sharp lines, for which half the pixels each way are enough.</summary>
    public bool Soft { get; init; }

    /// <summary>The chains of bones with which the piece bends; without any it stays stiff.</summary>
    public IReadOnlyList<string> Flows { get; init; } = [];
}

/// <summary>One drawn piece of a figure.</summary>
sealed record FigurePart(Place Place, SKPicture Picture, SKRect Area)
{
    public string Slot => Place.Slot ?? Place.Layer;

    /// <summary>Its name in the slot.</summary>
    public string Name => Place.Variant is null ? Slot : $"{Slot}_{Place.Variant}";

    public bool Hidden => Place.Hidden || Place.Variant is not null;
}

/// <summary>A bone, given by its place on the drawing.</summary>
/// <param name="Degrees">How it is turned in the setup pose, counter-clockwise; what is drawn turns with it.</param>
sealed record FigureBone(string Name, string? Parent, SKPoint At, float Degrees = 0);

/// <summary>A chain of bones along which things bend. The last joint is the loose end of the last bone.</summary>
sealed record Flow(IReadOnlyList<string> Bones, IReadOnlyList<SKPoint> Joints);

/// <summary>A character's drawn parts, and the bones that will move them.</summary>
sealed class Figure
{
    public const string AllSkins = "default";

    public List<FigurePart> Parts { get; } = [];
    public List<FigureBone> Bones { get; } = [];
    public Dictionary<string, Flow> Flows { get; } = [];

    /// <summary>Whether the light of the scene falls on it; effects shine by themselves.</summary>
    public bool Lit { get; init; } = true;

    /// <summary>The height at which the drawing ends below, faded out.</summary>
    public float Bottom { get; set; } = 1000;

    /// <param name="bend">Moves every point of the drawing.</param>
    public void Draw(Place place, Action<Sheet> draw, Func<SKPoint, SKPoint>? bend = null)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = new Sheet(recorder.BeginRecording(new SKRect(-2000, -2000, 2000, 2000)), bend);
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        if (!sheet.Area.IsEmpty)
            Parts.Add(new FigurePart(place, picture, sheet.Area));
    }

    public void Bone(string name, string? parent, SKPoint at, float degrees = 0) => Bones.Add(new FigureBone(name, parent, at, degrees));

    /// <summary>Adds a chain of new bones: one from each joint to the next.</summary>
    /// <param name="degrees">How the chain is turned in the setup pose.</param>
    public void Flow(string name, string parent, IReadOnlyList<SKPoint> joints, float degrees = 0)
    {
        var bones = new List<string>();
        for (int i = 0; i < joints.Count - 1; i++)
        {
            string bone = $"{name}_{i + 1}";
            Bone(bone, i == 0 ? parent : bones[i - 1], joints[i], i == 0 ? degrees : 0);
            bones.Add(bone);
        }
        Flows.Add(name, new Flow(bones, joints));
    }
}
