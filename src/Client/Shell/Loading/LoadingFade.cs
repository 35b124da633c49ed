namespace VEM.Loading;

static class LoadingFade
{
    /// <summary>Fades a panel from its present opacity. It uses real time, to work after an error in a paused battle too.</summary>
    public static void To(CanvasGroup panel, float alpha, float time)
    {
        GameLoop.Current.Motion.Stop(panel.Object);
        UIUtility.Fade(panel.Object, time, panel.Alpha, alpha, ignoreTimescale: true);
    }
}
