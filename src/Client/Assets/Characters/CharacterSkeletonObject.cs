namespace VEM.Assets;

/// <summary>
/// A character in battle. It consists of skeletons: a card, a back effect, the body, a front effect and a second back effect. The unit's
/// parts pattern decides which of them are shown, and what they play.
/// </summary>
public sealed partial class CharacterSkeletonObject : Component
{
    const string Idle = "wait";
    static readonly string[] CameraTargetPointTexts = ["camera1", "camera2", "camera3"];

    [FromTemplate(Optional = true)]
    SkeletonGraphic[] skeletonWorldParts = [];

    [FromTemplate(Optional = true)]
    SkeletonGraphic[] skeletonUiParts = [];

    int faceIndex;
    SKColorF defualtColor = new(1, 1, 1, 1);

    /// <summary>The loaded skeletons of the character, in any order.</summary>
    public List<SkeletonData?> skeletonDataAssets { get; set; } = [];

    /// <summary>Whether the character is on a canvas, and not in the battle's world.</summary>
    public bool isGraphic { get; set; }

    /// <summary>Whether the character turns towards the main camera.</summary>
    public bool enabledBillboard { get; set; }

    SkeletonGraphic[] Parts => isGraphic ? skeletonUiParts : skeletonWorldParts;
    public SkeletonGraphic? BodyPart => Parts.ElementAtOrDefault((int)SkeletonPart.Body) is { IsValid: true } body ? body : null;

    protected override void Awake()
    {
        if (enabledBillboard)
            Object.Add<Billboard>();
    }

    public void SetSkeletonDataList(List<SkeletonData?> list) => skeletonDataAssets = list;

    /// <summary>Shows the parts of a pattern, and plays their animations. An unknown pattern hides all parts.</summary>
    public void SetSkeletonData(int patternId)
    {
        PartsPattern? pattern = PartsPattern.Of(patternId);
        for (int i = 0; i < Parts.Length; i++)
            SetPart(Parts[i], pattern?.Part((SkeletonPart)i));
        if (BodyPart is not { } body)
            return;
        SkeletonGraphic card = Parts[(int)SkeletonPart.Card];
        if (body.Data!.Root.Children.FirstOrDefault(bone => bone.Name == "card_asset") is { } bone)
            card.Place.LocalPosition = new Vector3(body.PositionOf(bone), card.Place.LocalPosition.Z);
        SetFace(faceIndex);
        defualtColor = body.Skeleton!.Color;
    }

    void SetPart(SkeletonGraphic graphic, (string Suffix, string Extras)? part)
    {
        graphic.Data = part is { } shown ? Find(shown.Suffix) : null;
        graphic.Object.SetActive(graphic.IsValid);
        Play(graphic, [Idle, .. part?.Extras.Split(' ') ?? []]);
    }

    /// <summary>
    /// Returns the part with this suffix. A character that has only the second back effect ("_b2") uses it as the first ("_b").
    /// </summary>
    SkeletonData? Find(string suffix) =>
        skeletonDataAssets.Find(data => data?.Name.EndsWith(suffix) == true)
        ?? skeletonDataAssets.Find(data => data?.Name.Contains(suffix) == true);

    /// <summary>
    /// Loops the first animation, and plays the others once on top of it. Animations that the part doesn't have are left out.
    /// </summary>
    static void Play(SkeletonGraphic part, string[] animations)
    {
        for (int track = 0; track < animations.Length; track++)
        {
            if (part.Data?.FindAnimation(animations[track]) is not null)
                part.State!.SetAnimation(track, animations[track], track == 0);
        }
        part.Update(0);
    }

    /// <param name="index">The number of the face, from 0. If the body doesn't have it, nothing changes.</param>
    public void SetFace(int index)
    {
        faceIndex = index;
        BodyPart?.Skeleton!.SetSkin($"face{index + 1}");
    }

    /// <param name="weapon">An animation that is played once on top of the other; empty for none.</param>
    public void ChangeAnimation(string name, string weapon)
    {
        if (BodyPart is { } body)
            Play(body, [name, weapon]);
    }

    public Vector3 GetBoneLocalPostion(string boneName) => PositionOf(boneName);

    /// <summary>Returns the position of one of the body's bones on the stage.</summary>
    public Vector3 GetBoneWorldPostion(string boneName) => BodyPart is null ? Vector3.Zero : ToWorld(PositionOf(boneName));

    Vector3 PositionOf(string boneName)
    {
        if (BodyPart is not { } body)
            return Vector3.Zero;
        if (body.Data!.FindBone(boneName) is { } bone)
            return new Vector3(body.PositionOf(bone), Place.LocalPosition.Z);
        VEMDebug.LogError($"{Object.Parent?.Name}の{boneName}が存在しないので確認してください");
        return new Vector3(0, 0, Place.LocalPosition.Z);
    }

    Vector3 ToWorld(Vector3 point) => new(Place.ToWorld(new Vector2(point.X, point.Y)), Place.Position.Z);

    /// <param name="type">0 for the head, 1 for the body, 2 for the legs. For other values the result is zero.</param>
    public Vector3 GetForcusCameraLocalPostion(int type) =>
        CameraTargetPointTexts.ElementAtOrDefault(type) is { } bone ? GetBoneLocalPostion(bone) : Vector3.Zero;

    public Vector3 GetForcusCameraPostion(int type) =>
        CameraTargetPointTexts.ElementAtOrDefault(type) is { } bone ? GetBoneWorldPostion(bone) : Vector3.Zero;

    /// <summary>
    /// Returns the distance from a boss's "boss_position" bone to its "camera1" bone; zero if the character has no "boss_position" bone.
    /// </summary>
    public Vector3 GetBossPositionBorn() =>
        BodyPart?.Data?.FindBone("boss_position") is null
            ? Vector3.Zero
            : GetBoneWorldPostion("camera1") - GetBoneWorldPostion("boss_position");
}
