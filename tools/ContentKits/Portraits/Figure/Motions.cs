namespace VEM.ContentBuilding.Portraits;

/// <summary>Makes a character's animations.</summary>
static class Motions
{
    static readonly (string Bone, float Size)[] features =
    [
        ("eyes", 1.5f),
        ("brows", 1.4f),
        ("mouth", 1.8f),
        ("face_near", 1.9f),
        ("fringe", 0.9f),
    ];

    static readonly string[] armedSlots = ["arm_r_hold", "weapon", "weapon_l", "hand_r"];

    public static Dictionary<string, AnimationRow> Of(Figure figure, CharacterRecipe who)
    {
        float pace = Pace(who);
        return new()
        {
            ["wait"] = Idle(figure, Poses.Of(who.Pose).Waves, pace, 1),
            ["wait_1"] = Idle(figure, waves: false, pace / 2, 2.6f),
            ["battle"] = Idle(figure, waves: false, pace / 3, 1.5f),
            ["weapon_0"] = Arm(figure, armed: false),
            ["weapon_1"] = Arm(figure, armed: true),
            ["weapon_1_1"] = Arm(figure, armed: true) with
            {
                Duration = 0.5f,
                Bones = new() { ["arm_r"] = new() { Rotate = [new(0, 0, "sine"), new(0.35f, -13), new(0.5f, -13)] } },
            },
            ["acce1_1"] = Show("acce1"),
            ["acce2_1"] = Show("acce2"),
        };
    }

    /// <summary>
    /// The length of the idle loop, which all layers of a character share. It varies, so that neighbours don't breathe in step.
    /// </summary>
    public static float Pace(CharacterRecipe who) => 4.8f + who.Id / 1000 % 7 * 0.15f;

    static AnimationRow Show(string slot) => new(0.1f) { Slots = new() { [slot] = new() { Attachment = [new(0, slot)] } } };

    static AnimationRow Arm(Figure figure, bool armed)
    {
        var slots = new Dictionary<string, SlotKeys> { ["arm_r"] = new() { Attachment = [new(0, armed ? null : "arm_r")] } };
        foreach (string slot in armedSlots.Where(slot => figure.Parts.Any(part => part.Slot == slot)))
            slots[slot] = new() { Attachment = [new(0, armed ? slot : null)] };
        return new(0.1f) { Slots = slots };
    }

    /// <summary>Breathing and swaying. Hair and cloth follow with a delay, and the eyes blink.</summary>
    static AnimationRow Idle(Figure figure, bool waves, float duration, float strength)
    {
        float s = strength;
        var bones = new Dictionary<string, BoneKeys>
        {
            ["hips"] = new() { Translate = new Swing(2.2f * s).Sideways(duration), Rotate = new Swing(0.35f * s, 0.5f).Turn(duration) },
            ["waist"] = new() { Rotate = new Swing(0.5f * s).Turn(duration) },
            ["chest"] = new()
            {
                Translate = new Swing(2.6f * s, 0.1f, 2).Up(duration),
                Rotate = new Swing(0.45f * s, 0.45f).Turn(duration),
            },
            ["head"] = new() { Rotate = new Swing(1.5f * s, 0.86f).Turn(duration), Translate = new Swing(0.8f * s, 0.0f, 2).Up(duration) },
            ["halo"] = new() { Translate = new Swing(5, 0.3f, 2).Up(duration) },
            ["arm_r"] = new() { Rotate = new Swing(0.9f * s, 0.05f, 2).Turn(duration) },
            ["arm_l"] = new() { Rotate = (waves ? new Swing(4.5f, 0.5f, 4) : new Swing(0.8f * s, 0.55f, 2)).Turn(duration) },
        };
        // The parts of the face shift slightly against each other, as if the head turned.
        foreach ((string bone, float size) in features)
            bones[bone] = new() { Translate = new Swing(size, 0.7f).Sideways(duration) };
        int number = 0;
        foreach ((string name, Flow flow) in figure.Flows.Where(flow => flow.Key != "spine"))
            Sway(bones, name, flow, duration, s, number++ * 0.13f);
        return new(duration) { Bones = bones, Slots = Blinks(figure, duration) };
    }

    /// <summary>Each bone of a chain swings later than the previous one, and the last bones swing most.</summary>
    static void Sway(Dictionary<string, BoneKeys> bones, string name, Flow flow, float duration, float strength, float phase)
    {
        float size = Looseness.Of(name).Idle;
        for (int i = 0; i < flow.Bones.Count; i++)
            bones[flow.Bones[i]] = new()
            {
                Rotate = new Swing(size * strength * (0.7f + 0.45f * i), (2 + phase - 0.11f * (i + 1)) % 1).Turn(duration),
            };
        if (name.StartsWith("ear"))
            bones[flow.Bones[0]].Rotate = Twitch(duration, name == "ear_r" ? 0.42f : 0.46f, name == "ear_r" ? 12 : -12);
    }

    static ValueKey[] Twitch(float duration, float at, float degrees) =>
        [
            new(0, 0),
            new(duration * at, 0, "sine"),
            new(duration * at + 0.09f, degrees, "sine"),
            new(duration * at + 0.2f, -degrees * 0.3f, "sine"),
            new(duration * at + 0.32f, degrees * 0.7f, "sine"),
            new(duration * at + 0.55f, 0),
            new(duration, 0),
        ];

    static Dictionary<string, SlotKeys> Blinks(Figure figure, float duration)
    {
        var slots = new Dictionary<string, SlotKeys>();
        foreach (string eye in (string[])["eye_r", "eye_l"])
        {
            if (figure.Parts.All(part => part.Slot != eye))
                continue;
            var keys = new List<NameKey> { new(0, eye) };
            // A single blink early, and a double one late.
            foreach (float at in duration < 3 ? [0.5f] : (float[])[0.27f, 0.71f, 0.775f])
            {
                float time = duration * at;
                keys.AddRange([
                    new(time, eye + "_half"),
                    new(time + 0.045f, eye + "_closed"),
                    new(time + 0.13f, eye + "_half"),
                    new(time + 0.18f, eye),
                ]);
                // After the first blink of a long loop, the eyes look to the side for a moment.
                if (keys.Count == 5 && duration > 4)
                    keys.AddRange([new(time + 0.55f, eye + "_glance"), new(time + 1.5f, eye)]);
            }
            slots[eye] = new() { Attachment = [.. keys] };
        }
        return slots;
    }
}
