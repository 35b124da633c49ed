namespace VEM.Assets;

/// <summary>
/// A character of the battle, put together from skeleton parts: a card, a back effect, the body, a front effect and a
/// second back effect. The unit's parts pattern says which of them there are and what they play.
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

    /// <summary>The character's loaded parts, in any order.</summary>
    public List<SkeletonData?> skeletonDataAssets { get; set; } = [];

    /// <summary>Whether the character stands on a canvas and not in the battle's world.</summary>
    public bool isGraphic { get; set; }

    /// <summary>Whether it turns towards the main camera.</summary>
    public bool enabledBillboard { get; set; }

    SkeletonGraphic[] Parts => isGraphic ? skeletonUiParts : skeletonWorldParts;
    public SkeletonGraphic? BodyPart => Parts.ElementAtOrDefault((int)SkeletonPart.Body) is { IsValid: true } body ? body : null;

    protected override void Awake()
    {
        if (enabledBillboard)
            Object.Add<Billboard>();
    }

    public void SetSkeletonDataList(List<SkeletonData?> list) => skeletonDataAssets = list;

    /// <summary>Chooses the parts and lets them play. An unknown pattern shows nothing.</summary>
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

    /// <summary>The part whose name ends so; for the back effect the second one serves where it is the only one.</summary>
    SkeletonData? Find(string suffix) =>
        skeletonDataAssets.Find(data => data?.Name.EndsWith(suffix) == true)
        ?? skeletonDataAssets.Find(data => data?.Name.Contains(suffix) == true);

    /// <summary>Loops the first animation and plays the others once over it; those that the part lacks are left out.</summary>
    static void Play(SkeletonGraphic part, string[] animations)
    {
        for (int track = 0; track < animations.Length; track++)
        {
            if (part.Data?.FindAnimation(animations[track]) is not null)
                part.State!.SetAnimation(track, animations[track], track == 0);
        }
        part.Update(0);
    }

    /// <param name="index">Counts from 0; a face that the body lacks changes nothing.</param>
    public void SetFace(int index)
    {
        faceIndex = index;
        BodyPart?.Skeleton!.SetSkin($"face{index + 1}");
    }

    /// <param name="weapon">Played once over the animation; may be empty.</param>
    public void ChangeAnimation(string name, string weapon)
    {
        if (BodyPart is { } body)
            Play(body, [name, weapon]);
    }

    public Vector3 GetBoneLocalPostion(string boneName) => PositionOf(boneName);

    /// <summary>Where a bone of the body is on the stage.</summary>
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

    /// <param name="type">0 for the head, 1 for the body, 2 for the legs; others give zero.</param>
    public Vector3 GetForcusCameraLocalPostion(int type) =>
        CameraTargetPointTexts.ElementAtOrDefault(type) is { } bone ? GetBoneLocalPostion(bone) : Vector3.Zero;

    public Vector3 GetForcusCameraPostion(int type) =>
        CameraTargetPointTexts.ElementAtOrDefault(type) is { } bone ? GetBoneWorldPostion(bone) : Vector3.Zero;

    /// <summary>How far the first camera target is from where a boss is to be looked at.</summary>
    public Vector3 GetBossPositionBorn() =>
        BodyPart?.Data?.FindBone("boss_position") is null
            ? Vector3.Zero
            : GetBoneWorldPostion("camera1") - GetBoneWorldPostion("boss_position");
}
