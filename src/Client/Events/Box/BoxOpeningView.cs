namespace VEM.Events;

/// <summary>The animation of a box that lands on the screen and opens, until the whole screen is white.</summary>
[FromTemplate]
public sealed class BoxOpeningView : Component
{
    const string Folder = EventDataModel.AssetPath + "Box/";
    const string OpeningSound = "SE_2207";

    SkeletonUiView box = null!;

    public static string SkeletonPath(string name) => $"{Folder}{name}/{name}_SkeletonData.asset";

    public Task Prepare(BoxGachaType pattern)
    {
        box.RenderComp!.StartingSkin = $"{(pattern is BoxGachaType.Oracle or BoxGachaType.Anniversary ? pattern : BoxGachaType.Normal)}";
        Hide();
        return box.UpdateRender(SkeletonPath("box"), isAdjust: false);
    }

    /// <summary>Plays the animation. Its last picture, which is white, stays until <see cref="Hide"/> is called.</summary>
    public Task Play(CancellationToken stop)
    {
        SoundManager.Instance.PlaySe(OpeningSound);
        Object.SetActive(true);
        bool isOver = false;
        box.RenderComp!.Restart("box_open").Then(() => isOver = true);
        return Clock.Until(() => isOver, stop);
    }

    public void Hide() => Object.SetActive(false);
}
