/*
 * Turns one animation's JSON into a list of timelines plus its events. Read goes through the
 * bones, the slots and then the drawing order, and each channel that has keys adds one timeline to
 * the shared list. Key times and curves come from Times, while the values are computed once here,
 * so that playback needs no setup pose to resolve an offset. Unsorted keys and incomplete drawing
 * orders throw InvalidDataException.
 */
using System.Numerics;
using System.Text.Json;

namespace VEM.Engine;

/// <summary>Reads the animations of a skeleton's file, and converts their offsets into absolute positions, rotations and scales.</summary>
internal sealed class AnimationReader(
    SkeletonPose setup,
    float scale,
    Dictionary<string, SkeletonBone> bones,
    Dictionary<string, SkeletonSlot> slots
)
{
    public SkeletonAnimation Read(string name, JsonElement animation, JsonElement skeleton)
    {
        var timelines = new List<Timeline>();
        foreach (JsonProperty bone in animation.Members("bones"))
            ReadBone(bones.Named(bone.Name, "bone"), bone.Value, timelines);
        foreach (JsonProperty slot in animation.Members("slots"))
            ReadSlot(slots.Named(slot.Name, "slot").Index, slot.Value, timelines);
        if (animation.Keys("drawOrder") is { Length: > 0 } orders)
            timelines.Add(new OrderTimeline(Times(orders), [.. orders.Select(ReadOrder)]));
        // Events may stand in any order in the file, unlike keys. The sort is stable, so events at
        // the same time keep their file order.
        return new SkeletonAnimation(
            name,
            animation.Number("duration", 0),
            [.. timelines],
            [.. animation.Keys("events").Select(passed => ReadEvent(passed, skeleton)).OrderBy(passed => passed.Time)]
        );
    }

    void ReadBone(SkeletonBone bone, JsonElement channels, List<Timeline> timelines)
    {
        BonePose rest = bone.Setup;
        // Rotations add to the setup pose: 30 at rest and a key of 15 give 45. The single number
        // fills both components of the vector.
        Add("rotate", BoneChannel.Rotation, key => new Vector2(rest.Rotation + key.Number("value", 0)));
        // Only the key's offset is scaled, because the setup position is already in world units.
        // With a scale of 0.5, a rest X of 10 and a key of 4 give 12.
        Add("translate", BoneChannel.Place, key =>
            new Vector2(rest.X, rest.Y) + scale * new Vector2(key.Number("x", 0), key.Number("y", 0))
        );
        // Scales multiply, so a missing axis counts as 1 and keeps the setup value.
        Add("scale", BoneChannel.Scale, key => new Vector2(rest.ScaleX * key.Number("x", 1), rest.ScaleY * key.Number("y", 1)));

        void Add(string name, BoneChannel channel, Func<JsonElement, Vector2> value)
        {
            // A channel without keys must not become a timeline, because KeyTimes.At answers with
            // key 0 even when there is none.
            if (channels.Keys(name) is { Length: > 0 } keys)
                timelines.Add(new BoneTimeline(bone.Index, channel, Times(keys), [.. keys.Select(value)]));
        }
    }

    static void ReadSlot(int slot, JsonElement channels, List<Timeline> timelines)
    {
        // Names and colours replace those of the setup pose instead of being combined with them.
        if (channels.Keys("attachment") is { Length: > 0 } names)
            timelines.Add(new AttachmentTimeline(slot, Times(names), [.. names.Select(key => key.Text("name"))]));
        if (channels.Keys("color") is { Length: > 0 } colors)
            timelines.Add(new ColorTimeline(slot, Times(colors), [.. colors.Select(key => key.Color("color"))]));
    }

    int[] ReadOrder(JsonElement key)
    {
        int[] order = [.. key.GetProperty("slots").EnumerateArray().Select(name => slots.Named(name.GetString()!, "slot").Index)];
        // Both tests are needed. With three slots, 0, 1, 1 has the right length but two distinct
        // entries, and 0, 1, 2, 2 has three distinct entries but is too long.
        if (order.Distinct().Count() != setup.Slots.Length || order.Length != setup.Slots.Length)
            throw new InvalidDataException("A drawing order must name every slot once.");
        return order;
    }

    /// <summary>Values that are missing in an event's key come from the skeleton's list of events.</summary>
    static SkeletonEvent ReadEvent(JsonElement key, JsonElement skeleton)
    {
        string name = key.Text("name")!;
        // Without an entry in the skeleton's list, the key stands in for its own defaults, so
        // missing values end as 0 or an empty text.
        JsonElement usual =
            skeleton.TryGetProperty("events", out JsonElement events) && events.TryGetProperty(name, out JsonElement found) ? found : key;
        return new SkeletonEvent(
            name,
            key.Number("time", 0),
            (int)key.Number("int", usual.Number("int", 0)),
            key.Number("float", usual.Number("float", 0)),
            key.Text("string") ?? usual.Text("string") ?? ""
        );
    }

    static KeyTimes Times(JsonElement[] keys)
    {
        float[] times = [.. keys.Select(key => key.Number("time", 0))];
        for (int i = 1; i < times.Length; i++)
        {
            // KeyTimes searches by bisection and needs ascending times. Equal ones are allowed, as
            // they make a jump.
            if (times[i] < times[i - 1])
                throw new InvalidDataException($"The key at {times[i]} s stands after one at {times[i - 1]} s.");
        }
        return new KeyTimes(times, [.. keys.Select(KeyCurve.Read)]);
    }
}
