namespace VEM.ContentBuilding.SmallFigures;

/// <summary>How strongly each of several bones moves a point of a picture. Points are positions on the figure, y up.</summary>
abstract record Bend
{
    public abstract IEnumerable<(string Bone, float Weight)> Weights(Frame frame, SKPoint at);

    /// <summary>For pictures along a chain of bones, such as a ponytail or an arm.</summary>
    public static Bend Along(params string[] bones) => new Chain(bones);

    /// <summary>For pictures that hang from one bone and whose lower corners swing with two others, such as a skirt.</summary>
    /// <param name="length">The distance below the upper bone from which on only the lower ones count.</param>
    public static Bend Hem(string top, string left, string right, float length) => new Corners(top, left, right, length);

    sealed record Chain(string[] Bones) : Bend
    {
        const float Seam = 9;

        public override IEnumerable<(string Bone, float Weight)> Weights(Frame frame, SKPoint at)
        {
            // Each bone takes over from the previous one around its own joint, along the direction of the chain.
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
            return Curve.Ease(((way.X * beyond.X + way.Y * beyond.Y) / way.Length + Seam) / (2 * Seam));
        }
    }

    sealed record Corners(string Top, string Left, string Right, float Length) : Bend
    {
        public override IEnumerable<(string Bone, float Weight)> Weights(Frame frame, SKPoint at)
        {
            float low = Curve.Ease((frame.Place(Top).Y - at.Y) / Length);
            float left = frame.Place(Left).X;
            float right = Curve.Ease((at.X - left) / (frame.Place(Right).X - left));
            (string, float Weight)[] pulls = [(Top, 1 - low), (Left, low * (1 - right)), (Right, low * right)];
            return pulls.Where(pull => pull.Weight > 0);
        }
    }
}
