namespace VEM.Story;

public sealed class StoryRootView : HostView
{
    [FromTemplate]
    GuideView guide = null!;

    public GuideView Guide => guide;
}
