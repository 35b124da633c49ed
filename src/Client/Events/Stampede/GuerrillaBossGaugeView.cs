namespace VEM.Events;

/// <summary>The gauge of the guerrilla boss: a glass in which a wave rises in seven steps. When it is full, the boss appears.</summary>
[FromTemplate]
public sealed class GuerrillaBossGaugeView : Component
{
    const int Full = 100;
    const float RiseSeconds = 0.9f;

    /// <summary>The highest percentage of each step but the last.</summary>
    static readonly int[] stepEnds = [0, 10, 30, 50, 70, 90];

    SpriteView bossGaugeBgSprite = null!;
    SpriteView bossGaugeIconSprite = null!;
    SpriteView[] bossGaugePercentSprite = [];

    /// <summary>The height of the wave at each step.</summary>
    [FromTemplate]
    float[] bossGaugePercentPos = [];

    Place loopPosRoot = null!;
    VEMTextLabel percentText = null!;
    SceneObject fullMark = null!;

    int percentage;

    public static int StepOf(int percentage) => stepEnds.Count(end => percentage > end);

    /// <summary>Loads the pictures and shows an empty gauge. <see cref="Rise"/> then fills it.</summary>
    public Task Prepare(int eventId, int percentage)
    {
        this.percentage = percentage;
        GameLoop.Current.Motion.Stop(Object);
        Draw(0);
        return Task.WhenAll([
            bossGaugeBgSprite.UpdateRender(StampedePictures.GaugeBase(eventId)),
            bossGaugeIconSprite.UpdateRender(StampedePictures.GaugeFrame(eventId, isFull: percentage == Full)),
            .. bossGaugePercentSprite.Select(wave => wave.UpdateRender(StampedePictures.GaugeWave(eventId))),
        ]);
    }

    /// <returns>Completes when the wave has risen to its step.</returns>
    public Task Rise()
    {
        GameLoop.Current.Motion.Play(Object, 0, 1, new TweenSettings(RiseSeconds, Ease: Ease.OutCubic), Draw);
        return Clock.Delay(TimeSpan.FromSeconds(RiseSeconds), Gone);
    }

    void Draw(float part)
    {
        float height = float.Lerp(bossGaugePercentPos[0], bossGaugePercentPos[StepOf(percentage)], part);
        loopPosRoot.LocalPosition = loopPosRoot.LocalPosition with { Y = height };
        int shown = (int)MathF.Round(percentage * part);
        percentText.SetText($"{shown}<size=60%>%</size>");
        fullMark.SetActive(shown == Full);
    }
}
