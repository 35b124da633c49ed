/*
 * Gathers the keys of one animation and turns them into an object for the JSON serializer. The
 * methods that add something return the same movement, so calls can be chained. Keys of bones and
 * slots go through Add, which files them by target and channel; events and draw orders have lists
 * of their own. Nothing is sorted or checked against the duration: moments go out in the order
 * given.
 */
namespace VEM.ContentBuilding.SmallFigures;

/// <summary>One animation in the making.</summary>
sealed class Movement(float duration)
{
    /// <summary>
    /// Bone, then channel, then keys. The keys are lazy queries, which run when the result is
    /// serialized.
    /// </summary>
    readonly Dictionary<string, Dictionary<string, object>> bones = [];
    readonly Dictionary<string, Dictionary<string, object>> slots = [];
    readonly List<object> events = [];
    readonly List<(float Time, string[] Front)> orders = [];

    public float Duration => duration;

    /// <summary>Turns a bone through the given moments, slow at each of them. Degrees against the clock.</summary>
    public Movement Turn(string bone, params (float Time, float Degrees)[] keys) =>
        Add(
            bones,
            bone,
            "rotate",
            keys.Select(key => new
            {
                time = key.Time,
                value = key.Degrees,
                curve = "sine",
            })
        );

    public Movement Move(string bone, params (float Time, float X, float Y)[] keys) =>
        Add(
            bones,
            bone,
            "translate",
            keys.Select(key => new
            {
                time = key.Time,
                x = key.X,
                y = key.Y,
                curve = "sine",
            })
        );

    public Movement Stretch(string bone, params (float Time, float X, float Y)[] keys) =>
        Add(
            bones,
            bone,
            "scale",
            keys.Select(key => new
            {
                time = key.Time,
                x = key.X,
                y = key.Y,
                curve = "sine",
            })
        );

    /// <summary>Swings a bone evenly to and fro, so that the animation can repeat without a seam.</summary>
    /// <param name="late">How far it lags behind, in parts of a swing.</param>
    public Movement Swing(string bone, float degrees, int times = 1, float late = 0, float around = 0)
    {
        // Twelve keys for each swing and one to close it: two swings give 25. After whole swings
        // the last value equals the first, which hides the seam. For 10 degrees, key 3 stands at
        // 10; with a lag of 0.25 it stands at 0 and key 0 at -10.
        const int Steps = 12;
        int count = Steps * times;
        return Add(
            bones,
            bone,
            "rotate",
            Enumerable
                .Range(0, count + 1)
                .Select(i => new
                {
                    time = MathF.Round(duration * i / count, 3),
                    value = MathF.Round(around + degrees * MathF.Sin(2 * MathF.PI * ((float)i / Steps - late)), 2),
                })
        );
    }

    public Movement Show(string slot, params (float Time, string? Name)[] keys) =>
        Add(slots, slot, "attachment", keys.Select(key => new { time = key.Time, name = key.Name }));

    public Movement Fade(string slot, params (float Time, string Color)[] keys) =>
        Add(slots, slot, "color", keys.Select(key => new { time = key.Time, color = key.Color }));

    public Movement Tell(float time, string name)
    {
        events.Add(new { time, name });
        return this;
    }

    /// <summary>Brings slots in front of all others from a time on.</summary>
    public Movement Front(float time, params string[] front)
    {
        orders.Add((time, front));
        return this;
    }

    /// <summary>
    /// Drops keys of slots that the figure lacks. Each draw order starts afresh from allSlots: a,
    /// b, c with b in front gives a, c, b, and an empty front gives the plain order again.
    /// </summary>
    public object ToJson(string[] allSlots) =>
        new
        {
            duration,
            bones,
            slots = slots.Where(slot => allSlots.Contains(slot.Key)).ToDictionary(),
            drawOrder = orders.Select(order => new
            {
                time = order.Time,
                slots = allSlots.Except(order.Front).Concat(order.Front.Where(allSlots.Contains)),
            }),
            events,
        };

    Movement Add(Dictionary<string, Dictionary<string, object>> all, string target, string channel, IEnumerable<object> keys)
    {
        if (!all.TryGetValue(target, out Dictionary<string, object>? channels))
            all.Add(target, channels = []);
        // Throws if the channel is already there, so a bone cannot have both Turn and Swing, which
        // share "rotate".
        channels.Add(channel, keys);
        return this;
    }
}
