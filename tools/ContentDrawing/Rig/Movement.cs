namespace VEM.ContentBuilding.Rig;

/// <summary>Builds one animation.</summary>
public sealed class Movement(float duration)
{
    const string Soft = "sine";

    readonly Dictionary<string, BoneKeys> bones = [];
    readonly Dictionary<string, SlotKeys> slots = [];
    readonly List<EventKey> events = [];
    readonly List<(float Time, string[] Front)> orders = [];

    public float Duration => duration;

    /// <summary>Rotates a bone from key to key, easing in and out at each. Degrees are counter-clockwise.</summary>
    public Movement Turn(string bone, params (float Time, float Degrees)[] keys) =>
        Change(bones, bone, all => all with { Rotate = [.. keys.Select(key => new ValueKey(key.Time, key.Degrees, Soft))] });

    public Movement Move(string bone, params (float Time, float X, float Y)[] keys) =>
        Change(bones, bone, all => all with { Translate = Points(keys) });

    public Movement Stretch(string bone, params (float Time, float X, float Y)[] keys) =>
        Change(bones, bone, all => all with { Scale = Points(keys) });

    /// <summary>Swings a bone to and fro, so that the animation loops without a jump.</summary>
    /// <param name="late">How far it lags behind, as a fraction of one swing.</param>
    public Movement Swing(string bone, float degrees, int times = 1, float late = 0, float around = 0)
    {
        ValueKey[] keys = new Swing(degrees, MathF.Ceiling(late) - late, times).Turn(duration);
        return Change(bones, bone, all => all with { Rotate = [.. keys.Select(key => key with { Value = key.Value + around })] });
    }

    /// <summary>Switches a slot between its variants. The slot's own name shows its default picture, and null shows nothing.</summary>
    public Movement Show(string slot, params (float Time, string? Name)[] keys)
    {
        NameKey[] names =
        [
            .. keys.Select(key => new NameKey(key.Time, key.Name is null || key.Name == slot ? key.Name : $"{slot}_{key.Name}")),
        ];
        return Change(slots, slot, all => all with { Attachment = names });
    }

    public Movement Fade(string slot, params (float Time, string Color)[] keys) =>
        Change(slots, slot, all => all with { Color = [.. keys.Select(key => new ColorKey(key.Time, key.Color))] });

    /// <summary>Sends the game an event.</summary>
    public Movement Raise(float time, string name)
    {
        events.Add(new EventKey(time, name));
        return this;
    }

    /// <summary>Moves slots in front of all others from a time on.</summary>
    public Movement Front(float time, params string[] front)
    {
        orders.Add((time, front));
        return this;
    }

    /// <summary>The animation for one figure. Keys for slots that the figure doesn't have are left out.</summary>
    public AnimationRow For(Figure figure)
    {
        string[] all = [.. figure.Parts.Select(part => part.Slot).Distinct()];
        return new AnimationRow(duration)
        {
            Bones = bones,
            Slots = slots.Where(slot => all.Contains(slot.Key)).ToDictionary(),
            DrawOrder = [.. orders.Select(order => new OrderKey(order.Time, [.. all.Except(order.Front), .. order.Front.Intersect(all)]))],
            Events = [.. events],
        };
    }

    static PointKey[] Points((float Time, float X, float Y)[] keys) => [.. keys.Select(key => new PointKey(key.Time, key.X, key.Y, Soft))];

    Movement Change<T>(Dictionary<string, T> all, string target, Func<T, T> change)
        where T : new()
    {
        all[target] = change(all.GetValueOrDefault(target) ?? new T());
        return this;
    }
}
