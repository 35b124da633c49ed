namespace VEM.Loading;

static class LoadingFade
{
    /// <summary>Fades a panel from its current opacity. Uses real time, so that it also works after an error in a paused battle.</summary>
    public static void To(CanvasGroup panel, float alpha, float time)
    {
        GameLoop.Current.Motion.Stop(panel.Object);
        UIUtility.Fade(panel.Object, time, panel.Alpha, alpha, ignoreTimescale: true);
    }
}
