namespace VEM.ContentBuilding.Portraits;

/// <summary>How somebody holds the head: what her temper changes in her pose, which is given for a face that is turned to the right.</summary>
/// <param name="Turn">How far the face is turned, compared with the pose's.</param>
/// <param name="Tilt">What is added to <see cref="Stance.HeadTilt"/>; <paramref name="Rise"/>: to <see cref="Stance.Rise"/>.</param>
readonly record struct Bearing(float Turn, float Tilt, float Rise)
{
    static readonly Words<Bearing> all = new("bearing")
    {
        ["easy"] = new(1, 0, 0),
        ["frank"] = new(0.4f, -2, 0.1f),
        ["proud"] = new(1.15f, 3, 0.5f),
        ["cool"] = new(1.2f, -3, 0.1f),
        ["shy"] = new(0.8f, 5, -0.7f),
        ["fierce"] = new(0.8f, -5, -0.8f),
        ["curious"] = new(0.7f, -13, 0.2f),
        ["gentle"] = new(0.9f, 8, -0.2f),
        ["dreamy"] = new(1.1f, 6, 0.5f),
    };

    public static Bearing Of(string word) => all[word];

    public Stance On(Stance stance) =>
        stance with
        {
            Look = stance.Look * Turn,
            HeadTilt = stance.HeadTilt + Tilt,
            Rise = stance.Rise + Rise,
        };
}
