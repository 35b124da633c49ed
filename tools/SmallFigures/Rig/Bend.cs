namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Says how strongly each of several bones holds a point of a picture. Points are places on the figure, y up.</summary>
abstract record Bend
{
    public abstract IEnumerable<(string Bone, float Weight)> Pulls(Frame frame, SKPoint at);

    /// <summary>A picture that hangs along a chain of bones, such as a ponytail or an arm.</summary>
    public static Bend Along(params string[] bones) => new Chain(bones);

    /// <summary>A picture that hangs from one bone and swings with two at its lower corners, such as a skirt.</summary>
    /// <param name="length">How far below the upper bone the lower ones hold it entirely.</param>
    public static Bend Hem(string top, string left, string right, float length) => new Corners(top, left, right, length);

    static float Soft(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    sealed record Chain(string[] Bones) : Bend
    {
        const float Seam = 9;

        public override IEnumerable<(string Bone, float Weight)> Pulls(Frame frame, SKPoint at)
        {
            // Each bone takes over from the one before it around its own joint, in the direction in which the chain runs.
            float left = 1;
            for (int i = 0; i < Bones.Length; i++)
            {
                float next = i + 1 < Bones.Length ? Past(frame.Place(Bones[i]), frame.Place(Bones[i + 1]), at) : 0;
                if (left * (1 - next) > 0)
                    yield return (Bones[i], left * (1 - next));
                left *= next;
            }
        }

        static float Past(SKPoint from, SKPoint joint, SKPoint at)
        {
            SKPoint way = joint - from;
            SKPoint beyond = at - joint;
            return Soft(((way.X * beyond.X + way.Y * beyond.Y) / way.Length + Seam) / (2 * Seam));
        }
    }

    sealed record Corners(string Top, string Left, string Right, float Length) : Bend
    {
        public override IEnumerable<(string Bone, float Weight)> Pulls(Frame frame, SKPoint at)
        {
            float low = Soft((frame.Place(Top).Y - at.Y) / Length);
            float left = frame.Place(Left).X;
            float right = Soft((at.X - left) / (frame.Place(Right).X - left));
            (string, float Weight)[] pulls = [(Top, 1 - low), (Left, low * (1 - right)), (Right, low * right)];
            return pulls.Where(pull => pull.Weight > 0);
        }
    }
}
