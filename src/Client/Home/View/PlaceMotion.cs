namespace VEM.Home;

/// <summary>The animation with which characters and backgrounds come and go when the player moves to another position.</summary>
static class PlaceMotion
{
    /// <summary>The duration of the animation, in seconds.</summary>
    public const float Time = 0.5f;

    /// <param name="way">
    /// How far from the left the object comes, or how far to the right it leaves, in units. Negative values swap left and right.
    /// </param>
    /// <param name="zoom">The scale from which the object comes, or to which it leaves.</param>
    /// <param name="fadeOutTime">How long the object takes to fade out when it leaves, in seconds.</param>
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
