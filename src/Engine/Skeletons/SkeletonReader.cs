/*
 * Turns the JSON of a skeleton into SkeletonData, with a new reader for each file. The static Read
 * parses the document and takes the scale from it. The private one reads bones, slots, skins and
 * animations in this order, because later steps look up names that earlier ones have put in the
 * two dictionaries. Bones and slots get their indices from their order in the file. Lengths are
 * multiplied by the scale on reading; angles and factors are not.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Reads a skeleton's file: bones, slots and skins here, animations in <see cref="AnimationReader"/>.</summary>
internal sealed class SkeletonReader
{
    readonly SkeletonAtlas atlas;
    readonly float scale;
    readonly Dictionary<string, SkeletonBone> bones = [];
    readonly Dictionary<string, SkeletonSlot> slots = [];

    SkeletonReader(SkeletonAtlas atlas, float scale)
    {
        this.atlas = atlas;
        this.scale = scale;
    }

    public static SkeletonData Read(ReadOnlyMemory<byte> json, SkeletonAtlas atlas)
    {
        using JsonDocument document = JsonDocument.Parse(json);
        JsonElement root = document.RootElement;
        // Without a scale in the file, 100 of its units become 1.
        return new SkeletonReader(atlas, root.Number("scale", 0.01f)).Read(root);
    }

    SkeletonData Read(JsonElement root)
    {
        foreach (JsonElement bone in root.GetProperty("bones").EnumerateArray())
            ReadBone(bone);
        var setupSlots = new List<SlotPose>();
        foreach (JsonElement slot in root.GetProperty("slots").EnumerateArray())
            setupSlots.Add(ReadSlot(slot));
        // Sorted by index, because a dictionary promises no order and poses are addressed by
        // index. The drawing order starts as that of the file.
        var setup = new SkeletonPose(
            [.. bones.Values.OrderBy(bone => bone.Index).Select(bone => bone.Setup)],
            [.. setupSlots],
            [.. Enumerable.Range(0, slots.Count)]
        );
        var animations = new AnimationReader(setup, scale, bones, slots);
        // Skins and animations are passed as lazy queries over the JSON, so they must be
        // enumerated before the document is disposed.
        return new SkeletonData(
            atlas,
            [.. bones.Values.OrderBy(bone => bone.Index)],
            [.. slots.Values.OrderBy(slot => slot.Index)],
            setup,
            root.Members("skins").Select(ReadSkin),
            root.Members("animations").Select(animation => animations.Read(animation.Name, animation.Value, root))
        )
        {
            Name = root.Text("name") ?? "",
            Scale = scale,
        };
    }

    void ReadBone(JsonElement bone)
    {
        string name = bone.Text("name")!;
        // Only bones that have been read can be found, so a parent must come before its children
        // in the file and has a lower index. Bone 0 is the only root.
        SkeletonBone? parent = bone.Text("parent") is { } above ? bones.Named(above, "bone") : null;
        if (parent == null && bones.Count > 0)
            throw new InvalidDataException($"The bone '{name}' has no parent; only the first one can do without.");
        bones.Add(name, new SkeletonBone(bones.Count, name, parent, ReadPlace(bone)));
    }

    /// <summary>
    /// Serves bones and region attachments. Missing values mean no offset, no turn and full size.
    /// </summary>
    BonePose ReadPlace(JsonElement element) =>
        new()
        {
            X = element.Number("x", 0) * scale,
            Y = element.Number("y", 0) * scale,
            Rotation = element.Number("rotation", 0),
            ScaleX = element.Number("scaleX", 1),
            ScaleY = element.Number("scaleY", 1),
        };

    /// <summary>
    /// Splits a slot in two: the fixed part goes into the dictionary, and what animations can
    /// change is returned for the setup pose.
    /// </summary>
    SlotPose ReadSlot(JsonElement slot)
    {
        string name = slot.Text("name")!;
        SKBlendMode blend = slot.Text("blend") switch
        {
            null or "normal" => SKBlendMode.SrcOver,
            "additive" => SKBlendMode.Plus,
            "multiply" => SKBlendMode.Multiply,
            "screen" => SKBlendMode.Screen,
            string other => throw new InvalidDataException($"'{other}' is no blend mode."),
        };
        slots.Add(name, new SkeletonSlot(slots.Count, name, bones.Named(slot.Text("bone")!, "bone"), blend));
        return new SlotPose { Attachment = slot.Text("attachment"), Color = slot.Color("color") };
    }

    SkeletonSkin ReadSkin(JsonProperty skin)
    {
        var result = new SkeletonSkin(skin.Name);
        foreach (JsonProperty slotContent in skin.Value.EnumerateObject())
        {
            SkeletonSlot slot = slots.Named(slotContent.Name, "slot");
            foreach (JsonProperty attachment in slotContent.Value.EnumerateObject())
                result.Add(slot.Index, attachment.Name, ReadAttachment(slot, attachment.Value));
        }
        return result;
    }

    SkeletonAttachment ReadAttachment(SkeletonSlot slot, JsonElement attachment)
    {
        AtlasRegion region = atlas.Find(attachment.Text("region")!);
        return attachment.Text("type") switch
        {
            null or "region" => ReadRegion(slot, region, attachment),
            "mesh" => ReadMesh(region, attachment),
            string other => throw new InvalidDataException($"'{other}' is no kind of attachment."),
        };
    }

    SkeletonAttachment ReadRegion(SkeletonSlot slot, AtlasRegion region, JsonElement attachment)
    {
        Matrix3x2 place = ReadPlace(attachment).Transform();
        // Half the size, because corners are measured from the centre: a width of 200 at a scale
        // of 0.01 gives 1, so x runs from -1 to 1.
        float right = attachment.Number("width", 0) * scale / 2;
        float top = attachment.Number("height", 0) * scale / 2;
        VertexPull Corner(float x, float y)
        {
            Vector2 corner = Vector2.Transform(new Vector2(x, y), place);
            return new VertexPull(slot.Bone.Index, corner.X, corner.Y, 1);
        }

        SKRect area = region.Area;
        // Texture points and pulls both go round from the top left, so that they match by index.
        // Each corner has one pull, hence the ends 1 to 4.
        return new SkeletonAttachment(
            region.Page,
            [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom)],
            [0, 1, 2, 0, 2, 3],
            [Corner(-right, top), Corner(right, top), Corner(right, -top), Corner(-right, -top)],
            [1, 2, 3, 4]
        );
    }

    SkeletonAttachment ReadMesh(AtlasRegion region, JsonElement mesh)
    {
        SKRect area = region.Area;
        // Pairs of shares of the region's size: 0.25 across a region from 100 to 300 gives 150.
        float[] uvs = [.. mesh.GetProperty("uvs").EnumerateArray().Select(value => value.GetSingle())];
        var texture = new SKPoint[uvs.Length / 2];
        for (int i = 0; i < texture.Length; i++)
            texture[i] = new SKPoint(area.Left + uvs[2 * i] * area.Width, area.Top + uvs[2 * i + 1] * area.Height);

        var pulls = new List<VertexPull>();
        var pullEnds = new List<int>();
        foreach (JsonElement vertex in mesh.GetProperty("vertices").EnumerateArray())
        {
            // A corner is a flat list with four entries for each bone that pulls it: bone, x, y
            // and weight.
            for (int i = 0; i < vertex.GetArrayLength(); i += 4)
            {
                float weight = vertex[i + 3].GetSingle();
                // The position is stored already weighted: 50 with a weight of 0.5 and a scale of
                // 0.01 becomes 0.25. The weight itself isn't scaled.
                float pull = weight * scale;
                int bone = bones.Named(vertex[i].GetString()!, "bone").Index;
                pulls.Add(new VertexPull(bone, vertex[i + 1].GetSingle() * pull, vertex[i + 2].GetSingle() * pull, weight));
            }
            // Marks the end of this corner's pulls in the common list: corners with 2 and 3 pulls
            // give 2 and 5.
            pullEnds.Add(pulls.Count);
        }

        ushort[] triangles = [.. mesh.GetProperty("triangles").EnumerateArray().Select(corner => corner.GetUInt16())];
        // Drawing takes the number of corners from the texture points, and shifts triangle indices
        // by the corners before them. A higher index would reach into another slot's corners.
        if (pullEnds.Count != texture.Length || triangles.Any(corner => corner >= texture.Length))
            throw new InvalidDataException("A mesh needs one place on the picture for each of its corners, and triangles between them.");
        return new SkeletonAttachment(region.Page, texture, triangles, [.. pulls], [.. pullEnds]);
    }
}
