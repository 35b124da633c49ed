namespace VEM.Story;

[FromTemplate]
public sealed class StoryRootView : HostView
{
    GuideView guide = null!;

    public GuideView Guide => guide;
}
