namespace VEM.Battle;

/// <summary>Carries out the camera movements, the shaking and the hit-stops of effects.</summary>
public sealed class BattleCameraWork : BattleView
{
    const string Folder = "Assets/Effects/Anim/Camera/";
    const float ShakeSeconds = 0.3f;
    const float HitStopScale = 0.1f;

    /// <summary>The size of one stage unit in world units, at the distance of the enemies.</summary>
    const float WorldUnits = 0.035f;

    static readonly Vector2 rest = new(0, 1);

    GameCamera? camera;
    Animator? cameraAniamtor;
    (float Size, float Left) shake;

    /// <summary>How far the picture is currently shifted by the shaking.</summary>
    public Vector2 Offset { get; private set; }

    public static string NormalClip(int kind, bool isPlayer) => $"{Folder}N_{Side(isPlayer)}_{Math.Max(kind, 1):D3}Camera.controller";

    public static string ExClip(string anim, bool isPlayer) => $"{Folder}EX_{Side(isPlayer)}_{anim}Camera.controller";

    static char Side(bool isPlayer) => isPlayer ? 'P' : 'E';

    /// <summary>The asset keys of all camera movements. Each movement ends where it started.</summary>
    public static IEnumerable<string> Clips =>
        from isPlayer in (bool[])[true, false]
        from clip in Enumerable
            .Range(1, 3)
            .Select(kind => NormalClip(kind, isPlayer))
            .Concat(((string[])["Push", "Tilt", "Pull"]).Select(anim => ExClip(anim, isPlayer)))
        select clip;

    protected internal override Task Prepare()
    {
        camera = GameCameraManager.Instance.MainCamera;
        cameraAniamtor = camera.Object.Get<Animator>();
        return Assets.LoadAll<Template>(Clips);
    }

    public void Play(string clip)
    {
        cameraAniamtor!.SetController(Assets.Get<Template>(clip));
        cameraAniamtor.Enabled = true;
    }

    public void Hold(bool isHeld) => cameraAniamtor!.Speed = isHeld ? 0 : 1;

    public void Impact(EffectImpactMarker marker)
    {
        if (marker.Shake >= shake.Size * shake.Left)
            shake = (marker.Shake, 1);
        if (marker.HitStop > 0)
            HitStop(marker.HitStop).Forget();
    }

    async Task HitStop(float seconds)
    {
        using (Screen.Config.Force(HitStopScale, Gone))
            await Clock.DelayReal(TimeSpan.FromSeconds(seconds), Gone);
    }

    protected override void LateUpdate()
    {
        // The shaking continues during a hit-stop, but not during a pause.
        if (shake.Left <= 0 || Clock.Scale == 0)
            return;
        shake.Left = Math.Max(shake.Left - Clock.RealDelta / ShakeSeconds, 0);
        Offset = new Vector2(MathF.Cos(shake.Left * 23), MathF.Sin(shake.Left * 31 + 1)) * shake.Size * shake.Left;
        camera!.Place.AnchoredPosition = rest - Offset * WorldUnits;
    }

    protected override void OnDestroy()
    {
        if (camera is not { IsDestroyed: false })
            return;
        Hold(false);
        cameraAniamtor!.Enabled = false;
        cameraAniamtor.SetController(null);
        camera.Place.AnchoredPosition = rest;
    }
}
