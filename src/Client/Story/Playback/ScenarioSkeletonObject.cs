using VEM.Novel;

namespace VEM.Story;

/// <summary>
/// An animated character or object in a scenario. The scenario's rows choose its skin, its animations, and the effects around it.
/// </summary>
public class ScenarioSkeletonObject : GraphicBody
{
    protected const string Stop = "stop";
    protected const string Restart = "start";

    const string Idle = "wait";
    const string Effects = "eff_1";
    const float DeleteTime = 0.2f;

    bool hasEffects;

    public SkeletonGraphic SkeletonUi { get; private set; } = null!;

    public override bool IsAnimating =>
        SkeletonUi.State?.Current(0) is { Loop: false, TimeScale: > 0 } entry
        && SkeletonUi.TimeScale > 0
        && entry.TrackTime < entry.AnimationEnd;

    public override void Draw(object? asset)
    {
        SkeletonUi = new SkeletonGraphic
        {
            StartingAnimation = Idle,
            StartingSkin = "face1",
            Data = asset as SkeletonData,
        };
        new SceneObject("Body", Object).Add(SkeletonUi);
    }

    /// <summary>Colours the character. The effects around it keep their own colour.</summary>
    public override void SetEffectColor(SKColor color) => SkeletonUi.Color = color;

    public override void SetSkin(string skin)
    {
        SkeletonUi.Skeleton?.SetSkin(skin);
        SkeletonUi.Skeleton?.SetSlotsToSetupPose();
        SkeletonUi.Update(0);
    }

    public override void ApplyRow(ScenarioRow row)
    {
        if (row.Skin is not "")
            SetSkin(row.Skin);
        if (Has(row.SkeletonAnim))
            SetMainAnimation(row);
        if (row.SkeletonSubAnim is not "")
            SetSubAnimations(row.SkeletonSubAnim.Split(','));
        SkeletonUi.TimeScale = row.AnimSpd;
    }

    protected bool Has(string animation)
    {
        bool isThere = SkeletonUi.Data?.FindAnimation(animation) is not null;
        if (!isThere && animation is not "" && SkeletonUi.Data is { } data)
            VEMDebug.LogError($"{data.Name} has no animation {animation}.");
        return isThere;
    }

    /// <summary>Stops the main animation at its beginning, or plays it in a loop.</summary>
    protected void StopOrStart(string animation, string order)
    {
        if (order is not (Stop or Restart))
            return;
        SkeletonUi.TimeScale = Play(animation, loop: order == Restart).TimeScale = order == Restart ? 1 : 0;
    }

    void SetMainAnimation(ScenarioRow row)
    {
        if (row.AnimCompType is not ("" or "Loop" or "Delete" or "Keep" or Stop or Restart))
            VEMDebug.LogError($"不正な値です。 {row.AnimCompType}");
        TrackEntry entry = Play(row.SkeletonAnim, loop: row.AnimCompType is "" or "Loop");
        if (row.AnimCompType == "Delete")
            entry.Complete += _ => ParentObject.Layers.Remove(ParentObject.Object.Name, DeleteTime);
        StopOrStart(row.SkeletonAnim, row.Arg2);
    }

    TrackEntry Play(string animation, bool loop)
    {
        SkeletonUi.State!.ClearTrack(0);
        SkeletonUi.Skeleton!.SetToSetupPose();
        return SkeletonUi.State.SetAnimation(0, animation, loop);
    }

    void SetSubAnimations(string[] animations)
    {
        for (int track = SkeletonUi.State?.LastTrack ?? 0; track > 0; track--)
            SkeletonUi.State!.ClearTrack(track);
        foreach ((int place, string animation) in animations.Index())
        {
            if (animation == Effects)
                AddCharacterEffect().Forget();
            else if (Has(animation))
                SkeletonUi.State!.SetAnimation(place + 1, animation, loop: true);
        }
    }

    /// <summary>Adds the effects around a character. Only the second form of a character has them.</summary>
    async Task AddCharacterEffect()
    {
        if (hasEffects || SkeletonUi.Data?.Name.Split('_') is not ["ch", var id, "m1", ..])
            return;
        hasEffects = true;
        await Task.WhenAll(UpdateEffect(id, "_f", isFront: true), UpdateEffect(id, "_b", isFront: false));
        if (await SkeletonCharaBackEffect.Has(id, Gone))
            await UpdateEffect(id, "_b2", isFront: false);
    }

    async Task UpdateEffect(string id, string suffix, bool isFront)
    {
        string path = LoadCharacterSkeleton.GetCharacterSkeletonPath(id, suffix);
        if (IsDestroyed || !AssetManager.AssetExists(path))
            return;
        var scene = new SceneObject($"Effect{suffix}", Object) { SiblingIndex = isFront ? int.MaxValue : 0 };
        var effect = scene.Add<SkeletonUiView>();
        effect.SetRenderComp(scene.Add<SkeletonGraphic>());
        if (await effect.UpdateRender(path, isAdjust: false))
            return;
        effect.SetAnimation(0, Idle, loop: true, random: true, time: 0);
        effect.SetAnimation(1, Effects, loop: false, random: true, time: 0);
        effect.SetAnimationSpeed(SkeletonUi.TimeScale);
    }
}
