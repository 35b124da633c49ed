namespace VEM.Home;

/// <summary>How things of the home screen come and go when the player moves to another place.</summary>
static class PlaceMotion
{
    /// <summary>Seconds.</summary>
    public const float Time = 0.5f;

    /// <param name="way">How far it comes from the left or leaves to the right, in units.</param>
    /// <param name="zoom">The scale from which it comes, and to which it leaves.</param>
    /// <param name="fadeOutTime">Seconds in which it fades when it leaves.</param>
    public static async Task Play(SceneObject scene, bool isComing, float way, float zoom, float fadeOutTime, CancellationToken stop)
    {
        scene.SetActive(true);
        if (isComing)
        {
            UIUtility.Scale(scene, Time, zoom, 1, null, Ease.InOutQuad);
            UIUtility.SlideHorizontal(scene, Time, null, -way, 0, Ease.InOutQuad);
            UIUtility.Fade(scene, Time, 0, 1);
        }
        else
        {
            UIUtility.Scale(scene, Time, 1, zoom, null, Ease.InOutQuad);
            UIUtility.SlideHorizontal(scene, Time, null, 0, way, Ease.InOutQuad);
            UIUtility.Fade(scene, fadeOutTime, 1, 0);
        }
        await Clock.Delay(TimeSpan.FromSeconds(Time), stop);
        scene.Place.LocalPosition = Vector3.Zero;
        scene.Place.LocalScale = Vector3.One;
        scene.SetActive(isComing);
    }
}
