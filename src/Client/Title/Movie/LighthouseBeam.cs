namespace VEM.Title;

/// <summary>The light of a lighthouse: two beams that turn with the lamp, and a flash when one of them points at the viewer.</summary>
[FromTemplate]
public sealed class LighthouseBeam : Component
{
    double angle;

    /// <summary>The two beams. In the template, they begin at the lamp and point to the right.</summary>
    CanvasGroup[] beams = null!;

    Graphic flash = null!;

    /// <summary>The duration of one turn, in seconds.</summary>
    public float Period { get; set; } = 12;

    protected override void Update()
    {
        angle += Clock.RealDelta / Period * 2 * Math.PI;
        float brightest = 0;
        for (int i = 0; i < beams.Length; i++)
        {
            (float towardsEye, float sideways) = MathF.SinCos((float)(angle % (2 * Math.PI)) + i * 2 * MathF.PI / beams.Length);
            beams[i].Place.LocalScale = new Vector3(sideways, 1 + 0.5f * towardsEye, 1);
            beams[i].Alpha = 0.65f + 0.35f * towardsEye;
            brightest = Math.Max(brightest, towardsEye);
        }
        flash.Alpha = MathF.Pow(brightest, 24);
    }
}
