using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>One drawn piece of a figure.</summary>
/// <param name="Layer">Where it stands in <see cref="Layers.Order"/>.</param>
/// <param name="Slot">The slot that shows it; pieces of one slot take turns.</param>
/// <param name="Name">Its name in the slot, and in a skin when it belongs to one.</param>
/// <param name="Flows">The chains of bones with which the piece bends; without any it stays stiff.</param>
/// <param name="Hidden">Whether an animation has to call it before it shows.</param>
sealed record FigurePart(
    string Layer, string Slot, string Name, string Skin, string Bone, IReadOnlyList<string> Flows, bool Hidden, SKPicture Picture, SKRect Area)
{
    /// <summary>How the slot mixes with what lies below; none for the usual way.</summary>
    public string? Blend { get; init; }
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

    public void Draw(string layer, string bone, Action<Sheet> draw, string? slot = null, string? variant = null, string skin = AllSkins,
        bool hidden = false, string? blend = null, Func<SKPoint, SKPoint>? bend = null, params IReadOnlyList<string> flows)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = new Sheet(recorder.BeginRecording(new SKRect(-2000, -2000, 2000, 2000)), bend);
        draw(sheet);
        SKPicture picture = recorder.EndRecording();
        if (sheet.Area.IsEmpty) return;
        slot ??= layer;
        string name = variant is null ? slot : $"{slot}_{variant}";
        Parts.Add(new FigurePart(layer, slot, name, skin, bone, flows, hidden || variant is not null, picture, sheet.Area) { Blend = blend });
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
