namespace VEM.ContentBuilding.SmallFigures;

/// <summary>The animations of all small figures.</summary>
sealed class Movements
{
    readonly Hold hold;
    readonly bool magic;

    Movements(CharacterRecipe who)
    {
        hold = Hold.Of(who);
        magic = who.Attack == "magic";
    }

    public static Dictionary<string, Movement> Of(CharacterRecipe who)
    {
        var all = new Movements(who);
        return new Dictionary<string, Movement>
        {
            ["stand"] = all.Stand(),
            ["run"] = all.Run(),
            ["attack"] = all.magic ? all.Cast() : all.Strike(),
            ["laugh"] = all.Laugh(),
            ["victory"] = all.Victory(),
            ["work"] = all.Work(),
        };
    }

    Movement Stand()
    {
        Movement move = new Movement(4)
            .Stretch("body", (0, 1, 1), (1, 0.992f, 1.022f), (2, 1, 1), (3, 0.992f, 1.022f), (4, 1, 1))
            .Swing("head", 1.4f, late: 0.1f)
            .Swing("arm_l", 2, 2, around: hold.ArmL)
            .Turn("fore_l", (0, hold.ForeL))
            .Swing("arm_r", -2, 2, around: hold.ArmR)
            .Turn("fore_r", (0, hold.ForeR))
            .Swing("hand_r", 1.5f, 2, 0.1f, hold.Weapon - hold.ArmR - hold.ForeR)
            .Show(
                "eyes",
                (0, "open"),
                (1.3f, "closed"),
                (1.42f, "open"),
                (3.1f, "closed"),
                (3.2f, "open"),
                (3.34f, "closed"),
                (3.46f, "open")
            );
        Drift(move, 2, 1, 1.6f);
        return move.Turn("ear_l", (0, 0), (2.2f, 0), (2.3f, 9), (2.42f, -2), (2.52f, 6), (2.7f, 0), (4, 0))
            .Turn("ear_r", (0, 0), (2.3f, 0), (2.4f, -7), (2.6f, 0), (4, 0));
    }

    Movement Run()
    {
        const float T = 0.56f;
        Movement move = new Movement(T)
            .Move("hips", Bounce(T, 7))
            .Swing("hips", 3)
            .Swing("head", -4, late: 0.06f)
            .Stretch(
                "head",
                (0, 1.02f, 0.975f),
                (T / 4, 0.99f, 1.015f),
                (T / 2, 1.02f, 0.975f),
                (T * 3 / 4, 0.99f, 1.015f),
                (T, 1.02f, 0.975f)
            )
            .Show("eyes", (0, "open"))
            .Show("mouth", (0, "open"));
        Step(move, "leg_l", T, 0);
        Step(move, "leg_r", T, T / 2);
        move.Swing("arm_l", 10, around: -30).Swing("fore_l", 52, around: -72);
        if (hold.Armed)
            move.Swing("arm_r", 8, around: 40).Swing("fore_r", 14, late: 0.1f, around: 26).Turn("hand_r", (0, hold.Weapon - 66));
        else
            move.Swing("arm_r", 10, around: 30).Swing("fore_r", 52, around: 72);
        Drift(move, 9, 1, 9);
        return move;
    }

    Movement Strike()
    {
        Movement move = new Movement(1)
            .Turn("arm_r", (0, hold.ArmR), (0.3f, 138), (0.36f, 142), (0.46f, -30), (0.62f, -36), (1, hold.ArmR))
            .Turn("fore_r", (0, hold.ForeR), (0.3f, 22), (0.46f, -14), (0.62f, -10), (1, hold.ForeR))
            .Turn("hand_r", (0, HandAtRest), (0.3f, -205), (0.36f, -212), (0.46f, -200), (0.62f, -190), (1, HandAtRest))
            .Turn("arm_l", (0, hold.ArmL), (0.3f, -58), (0.46f, -74), (0.66f, -66), (1, hold.ArmL))
            .Turn("fore_l", (0, hold.ForeL), (0.3f, -20), (0.66f, -20), (1, hold.ForeL));
        Lunge(move, 1);
        return Hit(move, 0.42f, 28);
    }

    Movement Cast()
    {
        Movement move = new Movement(1.2f)
            .Turn("arm_r", (0, hold.ArmR), (0.35f, 30), (0.55f, 110), (0.8f, 106), (1.2f, hold.ArmR))
            .Turn("fore_r", (0, hold.ForeR), (0.35f, 70), (0.55f, 24), (0.8f, 26), (1.2f, hold.ForeR))
            .Turn("hand_r", (0, HandAtRest), (0.35f, -110), (0.55f, -146), (0.8f, -142), (1.2f, HandAtRest))
            .Turn("arm_l", (0, hold.ArmL), (0.35f, -24), (0.55f, -86), (0.8f, -82), (1.2f, hold.ArmL))
            .Turn("fore_l", (0, hold.ForeL), (0.35f, 40), (0.55f, -20), (0.8f, -20), (1.2f, hold.ForeL));
        Lunge(move, 1.2f);
        return Hit(move, 0.55f, 0);
    }

    Movement Laugh()
    {
        const float T = 1.2f;
        Movement move = new Movement(T)
            .Move("hips", Bounce(T, 3.5f))
            .Swing("hips", 2.5f)
            .Swing("head", 6, late: 0.08f)
            .Swing("arm_l", 6, 2, around: -30)
            .Turn("fore_l", (0, 92))
            .Swing("arm_r", -6, 2, around: hold.ArmR + 8)
            .Turn("fore_r", (0, hold.ForeR))
            .Turn("hand_r", (0, HandAtRest))
            .Show("eyes", (0, "happy"))
            .Show("mouth", (0, "open"));
        Drift(move, 5, 1, 4);
        return move;
    }

    Movement Victory()
    {
        const float End = 1.8f;
        return new Movement(End)
            .Move("hips", (0, 0, 0), (0.22f, 0, -7), (0.52f, 0, 40), (0.62f, 0, 40), (0.86f, 0, -6), (1.05f, 0, 0), (End, 0, 0))
            .Turn("hips", (0, 0), (0.5f, -5), (0.86f, 0), (1.1f, 4), (End, 4))
            .Stretch(
                "body",
                (0, 1, 1),
                (0.22f, 1.07f, 0.88f),
                (0.42f, 0.95f, 1.08f),
                (0.62f, 1, 1),
                (0.86f, 1.07f, 0.9f),
                (1.05f, 0.98f, 1.03f),
                (1.2f, 1, 1)
            )
            .Turn("leg_l", (0, 0), (0.22f, -14), (0.5f, -26), (0.86f, -10), (1.05f, -4), (End, -4))
            .Turn("leg_r", (0, 0), (0.22f, 14), (0.5f, 34), (0.86f, 10), (1.05f, 2), (End, 2))
            .Stretch("leg_l", (0, 1, 1), (0.22f, 1.05f, 0.86f), (0.42f, 1, 1), (0.8f, 1, 1), (0.86f, 1.05f, 0.88f), (1.05f, 1, 1))
            .Stretch("leg_r", (0, 1, 1), (0.22f, 1.05f, 0.86f), (0.42f, 1, 0.8f), (0.8f, 1, 1), (0.86f, 1.05f, 0.88f), (1.05f, 1, 1))
            .Turn("head", (0, 0), (0.22f, 0), (0.52f, 6), (0.9f, 0), (1.15f, 8), (End, 8))
            .Turn("arm_l", (0, hold.ArmL), (0.22f, -10), (0.5f, -128), (0.86f, -70), (1.1f, -52), (End, -52))
            .Turn("fore_l", (0, hold.ForeL), (0.22f, -10), (0.5f, -12), (1.1f, 84), (End, 84))
            .Turn("arm_r", (0, hold.ArmR), (0.22f, 10), (0.5f, 136), (0.86f, 100), (1.1f, 126), (End, 126))
            .Turn("fore_r", (0, hold.ForeR), (0.22f, 20), (0.5f, 16), (1.1f, 26), (End, 26))
            .Turn("hand_r", (0, HandAtRest), (0.22f, -60), (0.5f, -176), (1.1f, -182), (End, -182))
            .Turn("hair_1", (0, 0), (0.3f, 0), (0.62f, -4), (1, 5), (1.3f, -2), (End, 0))
            .Turn("lock_l1", (0, 0), (0.22f, 6), (0.45f, 14), (0.7f, -44), (0.95f, 14), (1.25f, -5), (End, 0))
            .Turn("lock_r1", (0, 0), (0.22f, -6), (0.45f, -14), (0.7f, 44), (0.95f, -14), (1.25f, 5), (End, 0))
            .Turn("side_l", (0, 0), (0.45f, 4), (0.7f, -22), (0.95f, 6), (1.25f, 0))
            .Turn("side_r", (0, 0), (0.45f, -4), (0.7f, 22), (0.95f, -6), (1.25f, 0))
            .Move("skirt_l", (0, 0, 0), (0.42f, 3, -3), (0.7f, -8, 9), (0.95f, 1, -2), (1.2f, 0, 0))
            .Move("skirt_r", (0, 0, 0), (0.42f, -3, -3), (0.7f, 8, 9), (0.95f, -1, -2), (1.2f, 0, 0))
            .Stretch("shadow", (0, 1, 1), (0.22f, 1.05f, 1), (0.55f, 0.66f, 0.66f), (0.62f, 0.66f, 0.66f), (0.86f, 1.05f, 1), (1.05f, 1, 1))
            .Show("eyes", (0, "open"), (0.3f, "happy"))
            .Show("mouth", (0, "open"))
            .Front(0.3f, "weapon", "arm_r");
    }

    /// <summary>Tightens something with the right hand, checks it, and continues.</summary>
    Movement Work()
    {
        const float T = 2.4f;
        Movement move = new Movement(T)
            .Turn("hips", (0, 0), (0.3f, -3), (0.6f, 2), (0.9f, -3), (1.2f, 2), (1.6f, 0), (T, 0))
            .Stretch(
                "body",
                (0, 1, 1),
                (0.3f, 1.02f, 0.97f),
                (0.6f, 1, 1.01f),
                (0.9f, 1.02f, 0.97f),
                (1.2f, 1, 1.01f),
                (1.6f, 1, 1),
                (T, 1, 1)
            )
            .Turn("head", (0, -5), (1.2f, -5), (1.6f, 6), (2.1f, 6), (T, -5))
            .Turn("arm_r", (0, 96), (0.3f, 72), (0.6f, 96), (0.9f, 72), (1.2f, 96), (T, 96))
            .Turn("fore_r", (0, 20), (0.3f, 34), (0.6f, 20), (0.9f, 34), (1.2f, 20), (T, 20))
            .Turn("hand_r", (0, -150), (0.3f, -196), (0.6f, -150), (0.9f, -196), (1.2f, -150), (T, -150))
            .Turn("arm_l", (0, -34), (1.2f, -34), (1.6f, -20), (2.1f, -20), (T, -34))
            .Turn("fore_l", (0, 92), (T, 92))
            .Show("eyes", (0, "keen"), (1.3f, "open"), (1.8f, "closed"), (1.9f, "open"), (2.2f, "keen"))
            .Show("mouth", (0, "rest"), (1.4f, "open"), (2.1f, "rest"));
        Drift(move, 4, 2, 2);
        return move.Front(0, "weapon", "arm_r");
    }

    float HandAtRest => hold.Weapon - hold.ArmR - hold.ForeR;

    /// <summary>Loose parts swing with a short delay.</summary>
    static void Drift(Movement move, float degrees, int times, float skirt) =>
        move.Swing("hair_1", degrees * 0.5f, times, 0.15f)
            .Swing("hair_2", degrees * 0.8f, times, 0.3f)
            .Swing("lock_l1", degrees * 1.4f, times, 0.15f)
            .Swing("lock_l2", degrees * 1.8f, times, 0.3f)
            .Swing("lock_r1", degrees * 1.4f, times, 0.2f)
            .Swing("lock_r2", degrees * 1.8f, times, 0.35f)
            .Swing("side_l", degrees * 0.7f, times, 0.2f)
            .Swing("side_r", degrees * 0.7f, times, 0.25f)
            .Swing("cape_1", degrees * 0.5f, times, 0.2f)
            .Swing("cape_2", degrees, times, 0.35f)
            .Swing("tail_1", degrees * 2, times, 0.1f)
            .Swing("tail_2", degrees * 3, times, 0.25f)
            .Swing("ahoge", degrees * 2.5f, times * 2, 0.2f)
            .Swing("wing_l", degrees * 2, times * 2)
            .Swing("wing_r", -degrees * 2, times * 2)
            .Swing("skirt_l", skirt, times, 0.15f)
            .Swing("skirt_r", skirt, times, 0.25f);

    static (float, float, float)[] Bounce(float time, float height) =>
        [(0, 0, 0), (time / 4, 0, height), (time / 2, 0, 0), (time * 3 / 4, 0, height), (time, 0, 0)];

    /// <summary>One leg of a run seen from the front: it lifts, comes nearer, and stands.</summary>
    static void Step(Movement move, string leg, float time, float start)
    {
        (float, float, float)[] Shifted(float restX, float restY, float upX, float upY) =>
            start == 0
                ? [(0, restX, restY), (time / 4, upX, upY), (time / 2, restX, restY), (time, restX, restY)]
                : [(0, restX, restY), (time / 2, restX, restY), (time * 3 / 4, upX, upY), (time, restX, restY)];
        move.Stretch(leg, Shifted(1, 1, 1.1f, 0.5f));
    }

    /// <summary>The body crouches, jumps at the target and comes back.</summary>
    static void Lunge(Movement move, float end) =>
        move.Move("hips", (0, 0, 0), (0.3f, 5, -5), (0.46f, -9, 3), (0.66f, -8, -2), (end, 0, 0))
            .Turn("hips", (0, 0), (0.3f, -7), (0.46f, 10), (0.66f, 8), (end, 0))
            .Turn("head", (0, 0), (0.3f, 3), (0.46f, -6), (0.66f, -4), (end, 0))
            .Stretch("body", (0, 1, 1), (0.3f, 1.05f, 0.92f), (0.46f, 0.97f, 1.05f), (0.7f, 1, 1), (end, 1, 1))
            .Turn("hair_1", (0, 0), (0.3f, 4), (0.5f, -9), (0.75f, 5), (end, 0))
            .Turn("lock_l1", (0, 0), (0.3f, 10), (0.52f, -24), (0.78f, 12), (end, 0))
            .Turn("lock_r1", (0, 0), (0.3f, 10), (0.52f, -24), (0.78f, 12), (end, 0))
            .Turn("side_l", (0, 0), (0.3f, 5), (0.52f, -10), (0.78f, 5), (end, 0))
            .Turn("side_r", (0, 0), (0.3f, 5), (0.52f, -10), (0.78f, 5), (end, 0))
            .Turn("cape_2", (0, 0), (0.3f, 8), (0.52f, -18), (0.8f, 8), (end, 0))
            .Turn("tail_1", (0, 0), (0.3f, 10), (0.52f, -16), (0.8f, 6), (end, 0))
            .Turn("skirt_l", (0, 0), (0.3f, 6), (0.52f, -14), (0.8f, 6), (end, 0))
            .Turn("skirt_r", (0, 0), (0.3f, 6), (0.52f, -14), (0.8f, 6), (end, 0))
            .Show("eyes", (0, "keen"), (end - 0.15f, "open"))
            .Show("mouth", (0, "rest"), (0.34f, "shout"), (end - 0.3f, "rest"))
            .Front(0.2f, "weapon", "arm_r", "flash");

    static Movement Hit(Movement move, float time, float turn) =>
        move.Raise(time, "hit")
            .Show("flash", (0, null), (time - 0.04f, "flash"), (time + 0.26f, null))
            .Fade("flash", (time - 0.04f, "ffffffff"), (time + 0.1f, "ffffffff"), (time + 0.26f, "ffffff00"))
            .Turn("flash", (time - 0.04f, turn), (time + 0.26f, -turn))
            .Stretch("flash", (time - 0.04f, 0.75f, 0.75f), (time + 0.08f, 1.1f, 1.1f), (time + 0.26f, 1.25f, 1.25f));
}
