namespace VEM.Gacha;

/// <summary>Plays the cut-ins of a gacha's pick-up characters in front of its picture, one after another in a loop.</summary>
[FromTemplate]
public sealed class GachaPickupAnimView : Component
{
    const string Folder = "Assets/AssetBundles/Cutin/Characters/HighQuality/general/";
    const string CutinName = "cut_1";

    SkeletonGraphic charaSkillCutin = null!;
    SpriteView backdrop = null!;

    /// <summary>The layer behind the character.</summary>
    CanvasGroup bgCanvasGroup = null!;

    /// <summary>The white flash in front of the character.</summary>
    CanvasGroup frontCanvasGroup = null!;

    int[] characters = [];

    // All times are in seconds.
    public float CutinWaitTime { get; set; } = 5;
    public float AnimfadeTime { get; set; }
    public float IntervalTime { get; set; }
    public float MoveTime { get; set; }
    public float ScaleTime { get; set; }

    public Ease TweenMoveType { get; set; }
    public Ease TweenSclaeType { get; set; }

    /// <summary>Stops the current cut-in, and plays the cut-ins of other characters.</summary>
    public void Play(int[] ids)
    {
        characters = ids;
        StopRoutines();
        Clear();
        if (IsRunning && ids.Length > 0)
            StartRoutine(Rotate);
    }

    protected override void OnEnable() => Play(characters);

    protected override void OnDisable() => Clear();

    void Clear()
    {
        TakeOff();
        backdrop.UpdateToBlank();
        foreach (CanvasGroup layer in (CanvasGroup[])[bgCanvasGroup, frontCanvasGroup])
        {
            GameLoop.Current.Motion.Stop(layer.Object);
            layer.Alpha = 0;
            layer.Object.SetActive(false);
        }
    }

    void TakeOff()
    {
        charaSkillCutin.Object.SetActive(false);
        charaSkillCutin.Data = null;
    }

    async Task Rotate(CancellationToken stop)
    {
        using IDisposableAsset<GachaTopSkeletonAdjustAsset>? places = await AssetWrapper<GachaTopSkeletonAdjustAsset>.Load(
            GachaTopSkeletonAdjustAsset.AssetPath,
            stop
        );
        while (true)
        {
            await Wait(CutinWaitTime, stop);
            foreach (int id in characters)
                await PlayCutin(id, places?.Value?.GetData(id) ?? new GachaTopSkeletonData(), stop);
            await Fade(bgCanvasGroup, 0, stop);
            backdrop.UpdateToBlank();
        }
    }

    /// <summary>Plays a character's cut-in, if there is one. Its file is large, so it is loaded only while it plays.</summary>
    async Task PlayCutin(int id, GachaTopSkeletonData place, CancellationToken stop)
    {
        using IDisposableAsset<SkeletonData>? cutin = await AssetWrapper<SkeletonData>.Load(
            $"{Folder}{id}/ex_{id}_SkeletonData.asset",
            stop
        );
        stop.ThrowIfCancellationRequested();
        if (cutin?.Value is not { } figure)
            return;
        await Fade(frontCanvasGroup, 1, stop);
        backdrop.UpdateRender($"{Folder}{id}/backdrop_{id}.png", keepActive: true).Forget();
        await Fade(bgCanvasGroup, 1, stop);

        charaSkillCutin.Data = figure;
        charaSkillCutin.Object.SetActive(true);
        charaSkillCutin.Freeze = false;
        bool isOver = false;
        charaSkillCutin.Restart(CutinName).Then(() => isOver = true);
        charaSkillCutin.Update(place.freezeTime);
        charaSkillCutin.Freeze = true;

        Fade(frontCanvasGroup, 0, stop).Forget();
        await Pan(place.cut1_pos, place.cut1_scale, stop);
        await Pan(place.cut2_pos, place.cut2_scale, stop);
        await Zoom(place, stop);
        charaSkillCutin.Freeze = false;
        await Clock.Until(() => isOver, stop);
        TakeOff();
    }

    Task Pan(float[][] way, float scale, CancellationToken stop)
    {
        Put(way[0], scale);
        UIUtility.Slide(charaSkillCutin.Object, MoveTime, null, Point(way[0]), Point(way[1]), TweenMoveType);
        return Wait(MoveTime + IntervalTime, stop);
    }

    /// <summary>Plays the zoom. The task ends when half of the zoom is over, because the character starts to move then.</summary>
    Task Zoom(GachaTopSkeletonData place, CancellationToken stop)
    {
        Put(place.cut3_pos, place.cut3_scale[0]);
        UIUtility.Scale(charaSkillCutin.Object, ScaleTime, place.cut3_scale[0], place.cut3_scale[1], easeType: TweenSclaeType);
        return Wait(ScaleTime / 2, stop);
    }

    void Put(float[] at, float scale)
    {
        GameLoop.Current.Motion.Stop(charaSkillCutin.Object);
        (charaSkillCutin.Place.LocalPosition, charaSkillCutin.Place.LocalScale) = (Point(at), new Vector3(scale));
    }

    async Task Fade(CanvasGroup layer, float alpha, CancellationToken stop)
    {
        if (layer.Alpha == alpha)
            return;
        layer.Object.SetActive(true);
        UIUtility.Fade(layer.Object, AnimfadeTime, from: layer.Alpha, to: alpha);
        await Wait(AnimfadeTime, stop);
        GameLoop.Current.Motion.Stop(layer.Object);
        layer.Alpha = alpha;
        layer.Object.SetActive(alpha > 0);
    }

    static Task Wait(float seconds, CancellationToken stop) => Clock.Delay(TimeSpan.FromSeconds(seconds), stop);

    static Vector3 Point(float[] at) => new(at[0], at[1], 0);
}
